/*
 * Holds a shared set of small layout, text and logo styles and hands it to getStyleByProject. The
 * base block has the full set, while the blocks named after editions list only the entries that
 * differ there. Most entries are plain objects; those that depend on the theme are functions which
 * take its colours. What differs by platform is settled once, when the module loads.
 */
import { Platform } from 'react-native';

import type { Colors } from '@/ui/theme/colors';
import { fontFamily } from '@/ui/theme/fonts';
import { palette } from '@/ui/theme/palette';
import { moderateScale, variables } from '@/ui/theme/variables';

import { getStyleByProject } from './getStyleByProject';

/**
 * Every other platform takes the second branch of the choices below, not Android alone.
 */
const isIOS = Platform.OS === 'ios';

/**
 * A square logo with its margins. With size 30 and a bottom margin of 10, iOS gets width 30,
 * height 30, marginEnd 3 and marginBottom 10; elsewhere the given margin is dropped and
 * marginStart 15 stands in its place. The platform part is spread last, so an iosMargin may also
 * replace marginEnd.
 */
const logo = (size: number, iosMargin: object) => ({
  width: size,
  height: size,
  marginEnd: 3,
  ...(isIOS ? iosMargin : { marginStart: 15 }),
});

/** Styles that need no name of their own. Start and end follow the direction in which the member reads. */
export const stylesGlobal = getStyleByProject({
  base: {
    mt2: { marginTop: 2 },
    mt5: { marginTop: 5 },
    mt8: { marginTop: 8 },
    mt10: { marginTop: 10 },
    mt15: { marginTop: 15 },
    mt20: { marginTop: 20 },
    mt10IOS: isIOS ? { marginTop: 10 } : {},
    mt15IOS: isIOS ? { marginTop: 15 } : {},
    mb0: { marginBottom: 0 },
    mb2: { marginBottom: 2 },
    mb6: { marginBottom: 6 },
    mb10: { marginBottom: 10 },
    mb15: { marginBottom: 15 },
    mb20: { marginBottom: 20 },
    mv0: { marginVertical: 0 },
    mv10: { marginVertical: 10 },
    mv15: { marginVertical: 15 },
    ml0: { marginStart: 0 },
    ml3: { marginStart: 3 },
    ml5: { marginStart: 5 },
    ml10: { marginStart: 10 },
    ml15: { marginStart: 15 },
    mlNegative3: { marginStart: -3 },
    mlNegative5: { marginStart: -5 },
    me2: { marginEnd: 2 },
    me3: { marginEnd: 3 },
    me5: { marginEnd: 5 },
    me10: { marginEnd: 10 },
    me15: { marginEnd: 15 },
    mr0: { marginRight: 0 },
    mlr1: { marginLeft: 2, marginRight: 2 },
    mlr5: { marginHorizontal: 5 },

    p10: { padding: 10 },
    p15: { padding: 15 },
    p20: { padding: 20 },
    pt0: { paddingTop: 0 },
    pt10: { paddingTop: 10 },
    pt15: { paddingTop: 15 },
    pt20: { paddingTop: 20 },
    pt40: { paddingTop: 40 },
    pb0: { paddingBottom: 0 },
    pb5: { paddingBottom: 5 },
    pb15: { paddingBottom: 15 },
    pl10: { paddingLeft: 10 },
    pl30: { paddingLeft: 30 },
    pr0: { paddingRight: 0 },
    ph15: { paddingHorizontal: 15 },
    plr15: { paddingHorizontal: 10 },
    ptb0: { paddingVertical: 0 },
    ptb10: { paddingVertical: 10 },

    flex0: { flex: 0 },
    flex1: { flex: 1 },
    flexGrow1: { flexGrow: 1 },
    flexRow: { flexDirection: 'row' },
    flexCenterAll: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    alignItemCenter: { alignItems: 'center' },
    justifyContentCenter: { justifyContent: 'center' },
    w100: { width: '100%' },
    minHeight100: { minHeight: '100%' },
    hide: { display: 'none' },
    /** Only screen readers find it. */
    invisibleText: { position: 'absolute', width: 0, height: 0, opacity: 0 },

    textCenter: { textAlign: 'center' },
    textError: { color: palette.danger },
    // A function, because its colour changes with the theme: the caller passes the current colours
    // and gets a new object at each call. The entries that read from the palette instead, such as
    // textError and titleCard, keep one colour in both themes.
    textComingSoon: (color: Colors) => ({
      padding: variables.spacingDefault,
      fontFamily: fontFamily.fontLight,
      fontSize: variables.fontSizeNormal,
      textAlign: 'center',
      color: color.textComingSoon,
    }),
    titleCard: {
      fontFamily: fontFamily.fontBold,
      fontSize: variables.fontSizeNormal + 7,
      textAlign: 'center',
      color: palette.dark,
    },

    // Needs the theme's colours as well, so it must be called before it can serve as a style.
    background: (color: Colors) => ({ backgroundColor: color.backgroundLayout }),
    borderRadius0: { borderRadius: 0 },
    borderDefaultOfButton: { borderRadius: variables.borderRadius },
    button: { paddingVertical: variables.spacingExSmall },
    btnDisabled: { opacity: 0.65 },

    logoHeadStyle: logo(30, { marginBottom: 10 }),
    logoHeadStyleSmall: { ...logo(20, { marginBottom: 10 }), marginTop: 10 },
  },
  Ostrel: {
    logoHeadStyle: { marginRight: moderateScale(10), marginTop: isIOS ? moderateScale(10) : 15 },
    logoHeadStyleSmall: isIOS ? {} : { marginTop: 15 },
  },
  serith: {
    titleCard: { color: palette.darkDainTree },
  },
});
