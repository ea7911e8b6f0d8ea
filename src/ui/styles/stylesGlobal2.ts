/*
 * Builds the styles of headers, buttons and their titles as functions of the theme's colours, so
 * that one table serves both themes. Small factories take the name of a colour and return the
 * style function; the base block and the edition blocks then differ mainly in the names they pass.
 * Header styles also take the values that vary by theme, from which they get the width of their
 * border. Groups shared by several editions are spread first, and an edition's own entries follow.
 */
import { Platform } from 'react-native';

import type { Colors } from '@/ui/theme/colors';
import { fontFamily } from '@/ui/theme/fonts';
import { moderateScale, variables } from '@/ui/theme/variables';
import type { VariablesByTheme } from '@/ui/theme/variablesByTheme';

import { getStyleByProject } from './getStyleByProject';

const isIOS = Platform.OS === 'ios';
const { fontSizeMedium, fontSizeLarge, spacingSmall } = variables;

/**
 * Names of those colours that are plain strings. A colour of another type maps to never, which
 * vanishes from the union, so passing its name to the factories below does not compile.
 */
type ColorName = { [Name in keyof Colors]: Colors[Name] extends string ? Name : never }[keyof Colors];

/** A ground, and a text, that turn black and yellow for members who want to see what can be pressed. */
const ground = (name: ColorName) => (color: Colors, isHighlight?: boolean) => ({
  backgroundColor: color[name],
  ...(isHighlight && variables.highlightLinkBackground),
});
/**
 * The highlight is spread last and so replaces the theme's colour: title('light') gives
 * color.light normally, but the highlight colour when isHighlight is true. Spreading false or
 * undefined adds nothing, so the flag may be left out.
 */
const title = (name: ColorName) => (color: Colors, isHighlight?: boolean) => ({
  color: color[name],
  ...(isHighlight && variables.highlightLinkTitle),
});

/**
 * Without a colour, since the title styles that spread it each add their own.
 */
const headerFace = { fontSize: fontSizeLarge, fontFamily: isIOS ? fontFamily.fontMedium : fontFamily.fontBold };

/** The thin line under a header; only iOS draws one. */
const headerBorder = ({ boxBorderWidth }: VariablesByTheme) => ({ borderBottomWidth: isIOS ? boxBorderWidth : 0 });

/** In these editions headers are light and need a line of their own colour. */
const lightHeaders = {
  // The width comes from headerBorder: on iOS it is 1 in the default theme and 0 in the dark one,
  // elsewhere 0 in both, so the border colour shows only in the first case.
  headerStyle: (color: Colors, byTheme: VariablesByTheme) => ({
    backgroundColor: color.header,
    borderBottomColor: color.headerBottomBorder,
    ...headerBorder(byTheme),
  }),
  // besideLogo is declared further down, which works only because it is read when the function is
  // called, after the module has loaded. Spread outside a function here, it would throw.
  customHeaderTitle: (color: Colors) => ({ ...besideLogo, color: color.headerTitle }),
  customTabletHeaderTitle: (color: Colors) => ({ ...headerFace, color: color.headerTitle }),
};
const besideLogo = { ...headerFace, marginLeft: moderateScale(5), marginTop: isIOS ? 0 : spacingSmall };

/**
 * Unlike title, it takes no highlight flag, so this text keeps its colour when controls stand out.
 */
const submitText = (name: ColorName) => (color: Colors) => ({ fontSize: fontSizeMedium, color: color[name] });

/** Signing in has its own look of a disabled button. */
const paleLogin = { disabledLoginButton: ground('grayBotticell'), disableTitleLoginButton: title('grey3') };

/** Styles of headers and buttons, made from the colours of the member's theme. */
export const stylesGlobal2 = getStyleByProject({
  base: {
    headerStyle: (color: Colors, byTheme: VariablesByTheme) => ({
      backgroundColor: color.primary,
      ...headerBorder(byTheme),
    }),
    headerTitleDefault: (color: Colors) => ({
      fontFamily: fontFamily.fontMedium,
      fontSize: fontSizeLarge,
      color: color.headerTitle,
    }),
    customHeaderTitle: (color: Colors) => ({ ...headerFace, paddingTop: moderateScale(8), color: color.white }),
    customTabletHeaderTitle: (color: Colors) => ({ ...headerFace, color: color.white }),
    headerModalStyle: (color: Colors, byTheme: VariablesByTheme) => ({
      backgroundColor: color.globalHeaderBgModal,
      ...headerBorder(byTheme),
    }),
    headerTitleModalStyle: (color: Colors) => ({
      fontFamily: fontFamily.fontBold,
      color: color.globalHeaderTitleModal,
    }),
    closeModalBtn: {
      backgroundColor: 'transparent',
      ...(isIOS
        ? { paddingHorizontal: 15, paddingBottom: 12 }
        : { paddingVertical: 15, paddingStart: 15, paddingEnd: 10, elevation: 0 }),
    },

    buttonPrimary: ground('primary'),
    textBtnPrimary: title('light'),
    buttonSecondary: ground('secondary'),
    textBtnSecondary: title('light'),
    submitText: submitText('white'),
    disabledButton: ground('grey4'),
    disabledTitleButton: title('buttonTextDisabled'),
    disabledWhiteTitleButton: title('white'),
    disabledLoginButton: ground('grey4'),
    disableTitleLoginButton: title('white'),
  },
  ILVO: {
    ...paleLogin,
    textBtnSecondary: title('textBtnSecondary'),
    submitText: submitText('greenDeepSea'),
    disabledTitleButton: title('greenDeepSea'),
    disabledWhiteTitleButton: title('greenDeepSea'),
  },
  Ostrel: {
    ...paleLogin,
    customHeaderTitle: (color) => ({ ...besideLogo, color: color.white }),
    textBtnSecondary: title('textBtnSecondary'),
    submitText: submitText('settingTextButton'),
    disabledTitleButton: title('blackMirage'),
  },
  ZORET: paleLogin,
  FENNIC: {
    ...lightHeaders,
    // Replaces the base entry to add a border colour; the ground and the width are made as they
    // are there.
    headerModalStyle: (color, byTheme) => ({
      backgroundColor: color.globalHeaderBgModal,
      borderBottomColor: color.headerBottomBorder,
      ...headerBorder(byTheme),
    }),
    buttonSecondary: ground('buttonSecondary'),
  },
  serith: {
    ...paleLogin,
    ...lightHeaders,
    textBtnSecondary: title('textBtnSecondary'),
    disabledTitleButton: title('white'),
    disabledWhiteTitleButton: title('textColor'),
  },
});
