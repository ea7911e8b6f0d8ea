import { api } from '@/core/config/api';
import { navigate } from '@/navigation/NavigationService';
import { openLink } from '@/services/links/openLink';

/** A link in an article. Own articles are also linked to without the name of the web site. */
export const openTextLink = (href: string) =>
  openLink(href.startsWith('/') ? `${api.webUrl || api.baseURL}${href}` : href, { isShowSpinner: true });

export const openPicture = (uri: string) => navigate('MediaView', { uri, type: 'image' });
