import { api } from '@/core/config/api';

import type { ArticleEntry } from '../records/articleTypes';

/** Where an article stands on the edition's web site. */
export const urlSocialShare = ({ slugDate, article }: ArticleEntry) => `${api.webUrl}/${slugDate}/${article.slug}`;
