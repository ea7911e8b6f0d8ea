/*
 * Holds the styles that the parts of the reader share, with a base set and small differences for
 * two editions. Plain objects serve where nothing depends on the theme; entries that need a colour
 * are functions, which components call with the result of useColor.
 */
import { maxTextWidth } from '@/ui/html/useTextWidth';
import { getStyleByProject } from '@/ui/styles/getStyleByProject';
import type { Colors } from '@/ui/theme/colors';
import { variables } from '@/ui/theme/variables';

const { fontSizeNormal, fontSizeMedium, fontSizeExLarge, spacingDefault, spacingSmall } = variables;

/**
 * Spread into head, text, footer and related, so their edges line up. It fills a narrow screen and
 * stays centred at maxTextWidth on a wide one. Without as const, 'center' would widen to string
 * and no longer fit the style type.
 */
const column = {
  width: '100%',
  maxWidth: maxTextWidth,
  alignSelf: 'center',
  paddingHorizontal: spacingDefault,
} as const;

/**
 * The picture keeps 16:9 until it is about 747 wide, where its height reaches the limit of 420.
 */
export const articleReaderStyles = getStyleByProject({
  base: {
    picture: { width: '100%', aspectRatio: 16 / 9, maxHeight: 420 },
    topics: {
      position: 'absolute',
      bottom: 0,
      start: 0,
      end: 0,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 10,
      paddingStart: spacingDefault,
    },
    topicRow: { alignItems: 'center', gap: 8, paddingVertical: 8, paddingEnd: spacingDefault },
    topic: { paddingHorizontal: 13, paddingVertical: 4, borderRadius: 25 },
    more: { textDecorationLine: 'underline' },

    head: { ...column, gap: 8, paddingVertical: spacingDefault },
    text: column,
    // The line height follows the font size: a size of 20 would give 25.
    title: (color: Colors) => ({
      fontSize: fontSizeExLarge,
      lineHeight: 1.25 * fontSizeExLarge,
      color: color.articleTitleText,
    }),
    blurb: (color: Colors) => ({ color: color.articleTextOpenSan }),
    dates: { marginTop: 8, flexDirection: 'row', alignItems: 'center', gap: spacingSmall },
    bar: { alignSelf: 'stretch', width: 3, borderRadius: 2 },
    dateLines: { flex: 1 },
    date: (color: Colors) => ({ lineHeight: 1.48 * fontSizeNormal, color: color.articleTextDate }),
    social: { flexDirection: 'row', gap: 10 },
    rule: { height: 1 },
    source: (color: Colors) => ({ color: color.articleTitleText }),

    footer: { ...column, gap: 12, paddingTop: spacingDefault },
    actions: { paddingHorizontal: 0 },
    related: { ...column, gap: 10, paddingVertical: spacingDefault },
    relatedTitle: (color: Colors) => ({ marginVertical: 10, fontSize: fontSizeMedium, color: color.articleText }),
    relatedCard: { flexDirection: 'row', gap: 10, padding: 15, borderWidth: 1, borderRadius: variables.borderRadius },
    relatedTexts: { flex: 1, alignItems: 'flex-start', justifyContent: 'space-between', gap: 10 },
    // Both values start from the reduced size, so change them together: a medium size of 17 gives
    // 16 and a line height of 21.6.
    relatedName: (color: Colors) => ({
      fontSize: fontSizeMedium - 1,
      lineHeight: 1.35 * (fontSizeMedium - 1),
      color: color.articleText,
    }),
    relatedPicture: { width: 90, height: 90, borderRadius: 10 },
  },
  FENNIC: { social: { flexDirection: 'row-reverse' } },
  serith: { rule: { height: 3 } },
});
