import { functionByProject } from '@/core/config/editions';

/** How an edition draws the buttons that share an article elsewhere. */
export const articleOptions = functionByProject({
  base: { iconTwitterName: 'twitter-square', isCircleFacebook: false },
  FENNIC: { iconTwitterName: 'twitter', isCircleFacebook: true },
});
