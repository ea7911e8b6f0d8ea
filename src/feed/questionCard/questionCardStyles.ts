/*
 * Holds the looks of the question card as a base set and smaller sets for two editions, from which
 * `getStyleByProject` makes the sheet. Entries that need a theme colour are functions of `Colors`
 * and must be called with the current colours; the others are plain style objects. Answers, scale
 * points and result rows take their height from one scaled constant.
 */
import { getStyleByProject } from '@/ui/styles/getStyleByProject';
import type { Colors } from '@/ui/theme/colors';
import { moderateScale, variables } from '@/ui/theme/variables';

/**
 * The line of a scale is placed from this height too. At 40 its top is 40 / 2 - 1 = 19 and, being
 * 2 high, it spans 19 to 21, through the middle of the number circles. A fixed offset there would
 * drift off centre on screens where the scaled height differs.
 */
const rowHeight = moderateScale(40);

/**
 * Answers and results use the row height as a minimum, so long texts can still make a row taller.
 */
export const styles = getStyleByProject({
  base: {
    // On a tablet, and held sideways, the head stands beside the question.
    row: { flexDirection: 'row' },
    head: { alignItems: 'center', justifyContent: 'center', padding: 6 },
    headAbove: { borderTopLeftRadius: 4, borderTopRightRadius: 4 },
    headAside: { width: '15%', borderTopLeftRadius: 4, borderBottomLeftRadius: 4 },
    icon: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 40,
      height: 40,
      borderRadius: 20,
      backgroundColor: '#FFFFFF33',
    },
    content: { flex: 1, gap: 14, padding: 16 },
    busy: { position: 'absolute', inset: 0, borderRadius: 4, overflow: 'hidden' },
    button: { alignSelf: 'center', minWidth: 130, paddingVertical: 8, borderRadius: 4 },

    heading: { gap: 6 },
    // A function, so that the colour is read from the theme at render time and not fixed when the
    // module loads.
    label: (color: Colors) => ({ color: color.cardQuestionSubTitle, textAlign: 'center' }),
    // The line height follows the font size: at 16 it would be 1.28 * 16 = 20.48.
    title: (color: Colors) => ({
      color: color.cardQuestionTitle,
      fontSize: variables.fontSizeMedium,
      lineHeight: 1.28 * variables.fontSizeMedium,
      textAlign: 'center',
    }),
    // Sets the colour alone; size and alignment come from whatever style it is combined with.
    intro: (color: Colors) => ({ color: color.cardQuestionPOSIntro }),
    atStart: { textAlign: 'auto' },

    close: { alignItems: 'center', justifyContent: 'center', position: 'absolute', top: 0, right: 0 },
    closeSize: { width: 35, height: 35, borderRadius: 4 },

    answers: { gap: 10 },
    answer: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 10,
      minHeight: rowHeight,
      paddingHorizontal: 14,
      paddingVertical: 8,
      borderWidth: 2,
      borderRadius: variables.borderRadius,
    },
    answerText: { flex: 1 },
    mark: { alignItems: 'center', justifyContent: 'center', width: 22, height: 22, borderWidth: 2, borderRadius: 11 },
    dot: { width: 12, height: 12, borderRadius: 6 },

    scale: { flexDirection: 'row' },
    point: { flex: 1, alignItems: 'center', gap: 6 },
    line: { position: 'absolute', top: rowHeight / 2 - 1, left: 0, right: 0, height: 2 },
    number: {
      alignItems: 'center',
      justifyContent: 'center',
      width: rowHeight,
      height: rowHeight,
      borderRadius: rowHeight / 2,
    },
    pointLabel: { fontSize: variables.fontSizeSmall, textAlign: 'center' },

    buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
    wide: { flexGrow: 1, flexShrink: 1 },

    result: { flexDirection: 'row', alignItems: 'center', minHeight: rowHeight },
    percent: { fontSize: variables.fontSizeMedium },
    bar: { flex: 1, alignSelf: 'stretch', justifyContent: 'center', borderRadius: 5, overflow: 'hidden' },
    fill: { position: 'absolute', top: 0, bottom: 0, left: 0 },
    resultText: { marginHorizontal: 14, marginVertical: 4 },
  },
  ILVO: {
    icon: { backgroundColor: '#0000001A' },
    closeSize: { width: 30, height: 30, borderRadius: 15 },
  },
  Ostrel: {
    close: { top: 6, right: 15 },
    closeSize: { width: 40, height: 40 },
  },
});
