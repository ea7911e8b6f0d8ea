import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { functionByProject } from '@/core/config/editions';
import { t } from '@/core/texts/translate';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { HeaderIconButton } from '@/ui/buttons/HeaderIconButton';
import { Icon } from '@/ui/icons/Icon';
import { TextCustom } from '@/ui/text/TextCustom';
import { colorsByTheme } from '@/ui/theme/colors';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import { useNav } from './useNav';

interface Title {
  children: ReactNode;
  color?: 'headerTitle' | 'globalHeaderTitleModal';
}

/** In the member's font and spacing, which the navigator's own title does not know. */
function HeaderTitle({ children, color = 'headerTitle' }: Title) {
  const colors = useColor();
  return (
    <TextCustom role="heading" font="fontMedium" numberOfLines={1} style={[styles.title, { color: colors[color] }]}>
      {children}
    </TextCustom>
  );
}

const headerBackImage = (props: { tintColor: string }) => <HeaderIconButton {...props} />;

/** What the headers of all screens have in common. */
export const screenHeader: StackNavigationOptions = {
  headerTitleAlign: 'left',
  headerBackButtonDisplayMode: 'minimal',
  headerBackImage,
  headerTitle: ({ children }) => <HeaderTitle>{children}</HeaderTitle>,
};

/** The signed-out screens are light in every theme, and their headers have no ground. */
const signedOutBack = functionByProject<'primary' | 'greenDeepSea' | 'blackMirage' | 'gray1' | 'headerTitle'>({
  base: 'primary',
  ILVO: 'greenDeepSea',
  Ostrel: 'blackMirage',
  FENNIC: 'gray1',
  serith: 'headerTitle',
});

/** Before the member signs in, only the arrow lies over the page. */
export const signedOutHeader: StackNavigationOptions = {
  title: '',
  // An empty title would still be read out as a heading.
  headerTitle: () => null,
  headerTransparent: true,
  headerTintColor: colorsByTheme.default[signedOutBack],
  headerBackButtonDisplayMode: 'minimal',
  headerBackImage,
};

function ModalGround() {
  const color = useColor();
  return <View style={[styles.modal, { backgroundColor: color.globalHeaderBgModal }]} />;
}

function CloseButton() {
  const color = useColor();
  const { goBack } = useNav();
  return (
    <ButtonCustom aria-label={t('MODAL_SAVE_ARTICLE.ACCESS_CLOSE_MODAL')} onPress={goBack} buttonStyle={styles.close}>
      <Icon name="x-bold" size={22} color={color.saveArticleIconClose} />
    </ButtonCustom>
  );
}

/** The header of a page that is closed instead of left: it has no arrow but a cross at its end. */
export const getNavOptModal = (title: string): StackNavigationOptions => ({
  title,
  headerLeft: () => null,
  headerBackground: () => <ModalGround />,
  headerTitle: ({ children }) => <HeaderTitle color="globalHeaderTitleModal">{children}</HeaderTitle>,
  headerRight: () => <CloseButton />,
});

/** The header of a page that has come up from below: a cross stands in the arrow's place. */
export const closedHeader: StackNavigationOptions = {
  headerBackImage: (props) => <HeaderIconButton {...props} icon="md-close" />,
  headerBackAccessibilityLabel: t('MODAL_SAVE_ARTICLE.ACCESS_CLOSE_MODAL'),
};

const styles = StyleSheet.create({
  title: { fontSize: variables.fontSizeLarge },
  modal: { flex: 1 },
  close: { padding: variables.spacingSmall, marginEnd: variables.spacingExSmall },
});
