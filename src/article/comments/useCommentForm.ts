import { t } from '@/core/texts/translate';
import { useForm } from '@/ui/hooks/useForm';

interface Options {
  comment?: string;
  /** Blanks alone are no comment. */
  isTrimmed?: boolean;
  /** Told every change, so that no word is lost. */
  keep: (comment: string) => void;
  send: (comment: string) => void;
}

/** The one field of the pages on which a comment is written or changed. */
export const useCommentForm = ({ comment = '', isTrimmed, keep, send }: Options) => {
  const form = useForm({
    initial: { comment },
    validate: (values) => ({
      comment:
        !(isTrimmed ? values.comment.trim() : values.comment) &&
        t('VALIDATION.REQUIRED', { field: t('COMMENT_ARTICLE.COMMENT') }),
    }),
    onSubmit: (values) => send(values.comment),
  });
  return {
    ...form,
    field: (name: 'comment') => {
      const field = form.field(name);
      return {
        ...field,
        onChangeText: (text: string) => {
          field.onChangeText(text);
          keep(text);
        },
      };
    },
  };
};
