/*
 * Holds the look of the modal and its pages in one set of styles. Colours that depend on the theme
 * are known only while rendering, so `card` and `headerTitle` are functions that take them. Some
 * numbers also feed a calculation: `ConfidenceScale` works out its label size from
 * `place.maxWidth` and the paddings.
 */
import { device } from '@/platform/device';
import { getStyleByProject } from '@/ui/styles/getStyleByProject';
import type { Colors } from '@/ui/theme/colors';
import { variables } from '@/ui/theme/variables';

/**
 * The padding of `place` and `question` must stay in step with the `4 * variables.spacingDefault`
 * in `useLabelSize`; otherwise the longest label no longer fits its column.
 */
export const styles = getStyleByProject({
  base: {
    place: {
      flexShrink: 1,
      width: '100%',
      maxWidth: device.isTablet ? 445 : 600,
      alignSelf: 'center',
      padding: variables.spacingDefault,
    },
    // Shrinking keeps a tall poll within the screen, where its content scrolls, and `overflow`
    // clips the coloured header to the rounded corners.
    card: (color: Colors) => ({
      flexShrink: 1,
      borderRadius: variables.borderRadius,
      overflow: 'hidden',
      backgroundColor: color.cardQuestionFormBg,
    }),
    header: { alignItems: 'center', justifyContent: 'center', gap: 10, padding: 20 },
    greeting: { flexDirection: 'row' },
    // The line height follows the font size, so a size of 25 would give 32. Shrinking lets a long
    // title wrap beside the drawing.
    headerTitle: (color: Colors) => ({
      flexShrink: 1,
      color: color.white,
      fontSize: variables.fontSizeExLarge,
      lineHeight: 1.28 * variables.fontSizeExLarge,
      textAlign: 'center',
    }),
    body: { padding: variables.spacingDefault, paddingTop: 30, textAlign: 'center' },
    actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12, padding: 20 },
    action: { minWidth: 130, paddingVertical: 8, borderRadius: 12 },
    actionTitle: { fontSize: variables.fontSizeNormal },
    waiting: { alignItems: 'center', justifyContent: 'center', gap: 20, minHeight: 400, padding: 20 },

    question: { flex: 1, padding: variables.spacingDefault, paddingBottom: 0 },
    top: { flexDirection: 'row', justifyContent: 'space-between' },
    topButton: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
    questionText: { paddingVertical: 20, textAlign: 'center' },
    answers: { flexDirection: 'row', justifyContent: 'center', gap: 4 },
    answer: { flex: 1, maxWidth: 90, alignItems: 'center', gap: 6 },
    answerList: { gap: 6 },
    answerRow: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    answerRowText: { flex: 1 },
    face: {
      alignItems: 'center',
      justifyContent: 'center',
      width: '100%',
      maxWidth: 70,
      aspectRatio: 1,
      borderRadius: 5,
    },
    smallFace: { width: 48 },
    picture: { width: '70%', height: '70%' },
    answerText: { textAlign: 'center' },
  },
});
