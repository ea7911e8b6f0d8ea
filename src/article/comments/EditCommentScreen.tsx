/*
 * Page on which a member changes an own comment. The hook ties the shared comment form to the
 * update request, and the component shows the form under a spinner while that request runs.
 */
import { t } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes';
import { useNav } from '@/navigation/useNav';
import { useRequest } from '@/navigation/useRequest';
import { SafeView } from '@/ui/layout/SafeView';
import { SpinnerOverlay } from '@/ui/overlays/SpinnerOverlay';
import { formPage } from '@/ui/styles/formPage';

import { CommentForm } from './CommentForm';
import { updateCommentArticle } from './commentArticleActions';
import { useCommentForm } from './useCommentForm';

const useEditComment = ({ communityId, comment }: ScreenProps<'EditComment'>['route']['params']) => {
  const { goBack } = useNav<'EditComment'>();
  const { isLoading, send } = useRequest();
  // The id of the comment is part of the place, so each edit keeps its own draft, and `comment 8`
  // never meets the draft of `article 8`. A kept draft wins over the comment from the params.
  const form = useCommentForm({
    place: `comment ${communityId}`,
    comment,
    send: (communityFeedback, forget) =>
      send(updateCommentArticle, { communityId, communityFeedback }, () => {
        // Runs on success only: after a failure the draft remains and the page stays open for
        // another try.
        forget();
        goBack();
      }),
  });
  return { form, isLoading };
};

export default function EditCommentScreen({ route: { params } }: ScreenProps<'EditComment'>) {
  const { form, isLoading } = useEditComment(params);
  return (
    <>
      <SafeView scrollAble scrollViewProps={{ contentContainerStyle: formPage }}>
        <CommentForm
          form={form}
          label={t('COMMENT_ARTICLE.COMMENT')}
          title={t('GLOBAL.SAVE')}
          icon="md-checkmark-circle"
        />
      </SafeView>
      {isLoading && <SpinnerOverlay />}
    </>
  );
}
