/*
 * Asks the store for its version once on mount and, if that is new to the member, covers the
 * screen with an offer to update. The version found is the whole state: while it is empty nothing
 * is rendered, and either answer empties it again. Both answers also store the version through
 * storeVersion, which keeps it from being offered at the next start.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translate';
import { keepPortrait } from '@/platform/orientation';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { useMount } from '@/ui/hooks/useMount';
import { Icon } from '@/ui/icons/Icon';
import { BIRD_ICON } from '@/ui/media/images';
import { ModalWrapper } from '@/ui/modals/ModalWrapper';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import { checkNewVersion, ignoreNewVersion, updateNewVersion } from './storeVersion';

/** Offers each new version of the store once, after the start. */
export function UpdateAppPrompt() {
  const [version, setVersion] = useState('');
  useMount(async () => {
    // Without an answer from the store there is nothing to offer.
    const found = await checkNewVersion().catch(() => undefined);
    // With 1.9.2 installed and 1.10.0 in the store, isNew is true unless 1.10.0 has been answered
    // before. Otherwise the state stays empty and no modal appears.
    if (found?.isNew) setVersion(found.version);
  });
  if (!version) return null;

  // Closes the modal first and then acts. Emptying the state does not touch the version of this
  // render, which the closure still holds, so act gets the real number. Choosing the update counts
  // as an answer too: a member who leaves the store without installing is asked again only for
  // another version.
  const answer = (act: (version: string) => void) => () => {
    setVersion('');
    act(version);
  };
  return <UpdateAppModal onPressSubmit={answer(updateNewVersion)} onPressCancel={answer(ignoreNewVersion)} />;
}

interface Props {
  onPressSubmit: () => void;
  onPressCancel: () => void;
}

/**
 * A close request from the system, such as the Android back button, goes the same way as "not now"
 * and so also stores the version as answered.
 */
function UpdateAppModal({ onPressSubmit, onPressCancel }: Props) {
  const color = useColor();
  useHeldUpright();
  return (
    <ModalWrapper disableWrapper animationType="slide" transparent={false} onRequestClose={onPressCancel}>
      <View style={[styles.page, { backgroundColor: color.backgroundLayout }]}>
        <View style={styles.top}>
          <Image source={BIRD_ICON} resizeMode="contain" style={styles.logo} accessible aria-label={t('GLOBAL.LOGO')} />
          <ButtonCustom aria-label={t('GLOBAL.CLOSE')} onPress={onPressCancel} buttonStyle={styles.close}>
            <Icon name="close" color={color.white} />
          </ButtonCustom>
        </View>
        <View style={styles.content}>
          <TextCustom role="heading" font="fontBold" style={styles.title}>
            {t('UPDATE_APP.TIME_TO_UPDATE')}
          </TextCustom>
          <TextCustom font="fontMedium" style={styles.message}>
            {t('UPDATE_APP.UPDATE_APP_MESSAGE')}
          </TextCustom>
          <ButtonCustom
            title={t('UPDATE_APP.UPDATE_NOW')}
            font="fontBold"
            onPress={onPressSubmit}
            buttonStyle={[styles.update, variables.defaultShadow, { backgroundColor: color.buttonUpdateApp }]}
            titleStyle={[styles.capitals, { color: color.white }]}
          />
          <ButtonCustom clear title={t('UPDATE_APP.NOT_NOW')} onPress={onPressCancel} titleStyle={styles.capitals} />
        </View>
      </View>
    </ModalWrapper>
  );
}

/**
 * Called inside the modal and not in UpdateAppPrompt, so the orientation is touched only once
 * there is an offer to show. React takes what keepPortrait returns as the cleanup on unmount.
 */
const useHeldUpright = () => useEffect(keepPortrait, []);

const styles = StyleSheet.create({
  page: { flex: 1, padding: variables.spacingDefault },
  top: { flex: 2, paddingTop: variables.spacingLarge },
  logo: { flex: 1, width: '100%' },
  close: {
    position: 'absolute',
    top: variables.spacingLarge,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: '#00000033',
  },
  content: { flex: 3, alignItems: 'center', justifyContent: 'center', gap: variables.spacingDefault },
  title: { fontSize: variables.fontSizeLarge, textAlign: 'center' },
  message: { fontSize: variables.fontSizeMedium, textAlign: 'center' },
  update: { marginTop: variables.spacingLarge, paddingHorizontal: variables.spacingLarge, borderRadius: 35 },
  capitals: { textTransform: 'uppercase' },
});
