/*
 * Offers an article's link in two ways: copying it, or sending it to an email address. The link
 * and the tracking label come from the route's params, while `useShareArticleWithLink` supplies
 * the address field and both handlers. A handler that is undefined disables its button, so the
 * screen needs no checks of its own.
 */
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes';
import { actionCategory } from '@/services/tracking/actionCategory';
import { eventsAction } from '@/services/tracking/eventsAction';
import { TrackedButton } from '@/ui/buttons/ButtonCustom';
import { Icon } from '@/ui/icons/Icon';
import { ChosenValue } from '@/ui/inputs/ChosenValue';
import { Field } from '@/ui/inputs/Field';
import { InputCustom } from '@/ui/inputs/InputCustom';
import { SafeView } from '@/ui/layout/SafeView';
import { SpinnerOverlay } from '@/ui/overlays/SpinnerOverlay';
import { formPage, formTitle } from '@/ui/styles/formPage';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import { useShareArticleWithLink } from './useShareArticleWithLink';

export default function ShareArticleWithLinkScreen({ route: { params } }: ScreenProps<'ShareArticleWithLink'>) {
  const color = useColor();
  // `sendLink` serves the button and the keyboard's send key alike, so both follow the same
  // condition.
  const { email, isLoading, isCopied, copy, sendLink } = useShareArticleWithLink(params);
  const icon = (name: string) => (
    <Icon name={name} size={22} color={color.shareArticleWithLinkIcon} style={styles.icon} />
  );
  // `kind` picks the event's action and category together, which keeps the two tracking values
  // matched. The title is separate because the copy button changes its text once the link is
  // copied.
  const button = (title: string, kind: 'copy' | 'email', onPress?: () => void) => (
    <TrackedButton
      secondary
      title={title}
      disabled={!onPress}
      eventAction={eventsAction.Share[kind]}
      eventCategory={actionCategory.Share[kind]}
      eventParam={{ eventLabel: params.eventLabel }}
      onPress={onPress}
      buttonStyle={styles.button}
    />
  );
  // The overlay comes after the page as its sibling, so it does not scroll with the content.
  return (
    <>
      <SafeView scrollAble scrollViewProps={{ contentContainerStyle: formPage }}>
        <TextCustom font="fontBold" style={formTitle}>
          {t('SHARE_ARTICLE.COPY_LINK')}
        </TextCustom>
        <Field leftIcon={icon('md-link')}>
          <ChosenValue value={params.url} isCovered={false} />
        </Field>
        <InputCustom
          {...email}
          placeholder={t('SHARE_ARTICLE.EMAIL')}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="send"
          onSubmitEditing={sendLink}
          leftIcon={icon('md-mail')}
        />
        <View style={styles.buttons}>
          {button(t(isCopied ? 'SHARE_LIBRARY.COPIED' : 'SHARE_LIBRARY.COPY'), 'copy', copy)}
          {button(t('SHARE_ARTICLE.SEND'), 'email', sendLink)}
        </View>
      </SafeView>
      {isLoading && <SpinnerOverlay />}
    </>
  );
}

/**
 * With a basis of 130 both buttons grow to share a row; where two of them and the gap do not fit,
 * the second wraps below.
 */
const styles = StyleSheet.create({
  icon: { marginStart: variables.spacingSmall },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: variables.spacingSmall },
  button: { flexGrow: 1, flexBasis: 130 },
});
