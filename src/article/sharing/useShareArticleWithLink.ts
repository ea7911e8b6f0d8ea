/*
 * Supplies the state and handlers for passing on an article's address, by copying it or by mailing
 * it. The e-mail field decides which is offered: while it is empty the address can be copied, any
 * text in it withdraws copying, and sending appears once the form is valid.
 */
import { useState } from 'react';

import { judgeEmail } from '@/auth/login/judgeEmail';
import { t } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes';
import { useNav } from '@/navigation/useNav';
import { useRequest } from '@/navigation/useRequest';
import { showDialog } from '@/platform/dialog';
import { copyText } from '@/platform/system';
import { useForm } from '@/ui/hooks/useForm';

import { shareArticleWithLinkToEmail } from '../records/articleActions';

/** An article's address, to copy or to send to somebody. */
export const useShareArticleWithLink = ({ article, url }: ScreenProps<'ShareArticleWithLink'>['route']['params']) => {
  const { goBack } = useNav<'ShareArticleWithLink'>();
  const { isLoading, send } = useRequest();
  const [isCopied, setCopied] = useState(false);
  // An empty address already counts as an error, so the message is held back until the first
  // change of the text.
  const [isTouched, setTouched] = useState(false);

  const form = useForm({
    initial: { email: '' },
    validate: ({ email }) => ({ email: judgeEmail(email) }),
    onSubmit: ({ email }) =>
      send(shareArticleWithLinkToEmail, { data: { email, slug: article.article.slug } }, () =>
        showDialog(t('GLOBAL.SHARED'), t('ARTICLE.SHARE_SUCCESS', { e: email }), [
          { text: t('GLOBAL.OK'), onPress: goBack },
        ]),
      ),
  });
  // An undefined handler means that the action is not available: with "a" in the field, copy is
  // undefined.
  return {
    email: {
      value: form.values.email,
      // Keyboards add a blank to what they complete.
      onChangeText: (text: string) => {
        setTouched(true);
        form.setValue('email', text.trim());
      },
      errorMessage: (isTouched && form.errors.email) || undefined,
    },
    isLoading,
    isCopied,
    copy: form.values.email
      ? undefined
      : async () => {
          await copyText(url);
          // Set only after the copying has finished, so a rejected copy leaves it false.
          setCopied(true);
        },
    sendLink: form.isValid ? form.submit : undefined,
  };
};
