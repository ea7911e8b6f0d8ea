/*
 * Holds the styles of the member type question and works out how a choice looks when it is
 * selected and when it is not.
 */
import { getStyleByProject } from '@/ui/styles/getStyleByProject';
import type { Colors } from '@/ui/theme/colors';
import { variables } from '@/ui/theme/variables';

export const styles = getStyleByProject({
  base: {
    heading: { padding: variables.spacingDefault, fontSize: variables.fontSizeLarge, textAlign: 'center' },
    question: { gap: 10, padding: variables.spacingDefault, paddingTop: 0 },
    title: { textAlign: 'center' },
    choice: { borderRadius: variables.borderRadius },
    save: { alignSelf: 'center', minWidth: 130 },
    thanks: { alignItems: 'center', gap: variables.spacingDefault, padding: variables.spacingDefault },
    photo: { alignItems: 'center', justifyContent: 'center', width: 120, height: 120 },
    // The link is a function because its colour depends on the theme, which is known when the
    // screen is drawn.
    link: (color: Colors) => ({ color: color.userTypeSeeAll, textDecorationLine: 'underline' }),
  },
});

/**
 * Text and background change together on `isSelected`; the rounded corners stay the same in both
 * cases.
 */
export const choiceLook = (color: Colors, isSelected: boolean) => ({
  titleStyle: { color: isSelected ? color.userTypeCheckItem : color.editAccountTypeTextUnSelect },
  buttonStyle: [styles.choice, { backgroundColor: isSelected ? color.userTypeBGItem : color.cardQuestion }],
});
