import { useDraft } from '@/core/session/drafts';
import { t } from '@/core/texts/translate';
import { useForm } from '@/ui/hooks/useForm';

interface Options {
  /** What the comment belongs to: by that its words are kept. */
  place: string;
  comment?: string;
  /** Blanks alone are no comment. */
  isTrimmed?: boolean;
  /** Calls `forget` when the server has the comment. */
  send: (comment: string, forget: () => void) => void;
}

/** The one field of the pages on which a comment is written or changed. */
export const useCommentForm = ({ place, comment = '', isTrimmed, send }: Options) => {
  const { draft = comment, keep, forget } = useDraft(place);
  const form = useForm({
    initial: { comment: draft },
    validate: (values) => ({
      comment:
        !(isTrimmed ? values.comment.trim() : values.comment) &&
        t('VALIDATION.REQUIRED', { field: t('COMMENT_ARTICLE.COMMENT') }),
    }),
    onSubmit: (values) => send(values.comment, forget),
  });
  return { field: keep(form.field('comment')), submit: form.submit };
};
