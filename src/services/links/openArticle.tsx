import type { Dispatch } from 'redux';

import { articleLoad } from '@/article/records/articleActions';
import { t } from '@/core/texts/translate';
import { navigate } from '@/navigation/NavigationService';
import { showDialog } from '@/platform/dialog';
import { createOverlay } from '@/platform/Overlay';
import { SpinnerOverlay } from '@/ui/overlays/SpinnerOverlay';

let dispatch: Dispatch;
/** Hands in the store at start: links are pressed anywhere. */
export const connectArticleLinks = (to: Dispatch) => {
  dispatch = to;
};

const spinner = createOverlay();

/** Loads an article by its slug and opens it; of several that are asked for at once, the last one. */
export const openArticle = (slug: string, isShowSpinner: boolean) => {
  if (isShowSpinner) spinner.show(<SpinnerOverlay />);
  // A load that log-out has stopped never answers.
  const timer = setTimeout(spinner.hide, 5000);
  const end = () => {
    clearTimeout(timer);
    spinner.hide();
  };
  dispatch(
    articleLoad({
      slug,
      cb: (_, { article: { articleId, title } }) => {
        end();
        navigate('Article', { articleId, slug, title });
      },
      onFail: (message) => {
        end();
        showDialog(t('GLOBAL.ERROR'), message);
      },
    }),
  );
};
