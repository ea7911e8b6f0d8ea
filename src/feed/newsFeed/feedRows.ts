import { isGetProjectConfig } from '@/core/config/editions';
import { flags } from '@/core/config/flags';

/** The cards that the application itself puts among the feed's entries. An entry's row is its key. */
export type OwnRow = 'welcome' | 'clinicalTrial' | 'displayName' | 'accountType' | 'noArticle';

export const isQuestion = (key: string) => key.endsWith('_question');
const isLater = isGetProjectConfig(flags.projectPositionMemberTypeAfter2Article);

/** The place of the entry after which the member type is asked for. */
const accountTypePlace = (data: string[], isNewUser: boolean) => {
  const hasPollQuestion = data.some(isQuestion);
  if (data.every(isQuestion)) return data.length - 1;
  if (!isLater) return isNewUser && hasPollQuestion ? 1 : 0;
  if (!hasPollQuestion) return 1;
  return isNewUser ? 2 : 0;
};

/** The rows of the list. */
export const feedRows = (data: string[], onTop: OwnRow[], isNewUser = true): string[] => {
  if (!data.length) return ['accountType', 'noArticle'];
  const next = accountTypePlace(data, isNewUser) + 1;
  const accountType: OwnRow[] = next <= data.length ? ['accountType'] : [];
  return [...onTop, ...data.slice(0, next), ...accountType, ...data.slice(next)];
};
