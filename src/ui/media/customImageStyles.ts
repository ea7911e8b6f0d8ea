/*
 * Holds the ground and the highlight ring of CustomImage as functions of the theme's colours, with
 * other colours for some editions.
 */
import { getStyleByProject } from '@/ui/styles/getStyleByProject';
import type { Colors } from '@/ui/theme/colors';

export const customImageStyles = getStyleByProject({
  base: {
    // CustomImage puts this before `containerStyle`, so a caller such as Avatar can replace the
    // colour.
    ground: (color: Colors) => ({ backgroundColor: color.editProfileBgImgColor }),
    /** Around a member of the advisory council. */
    ring: (color: Colors) => ({ borderWidth: 4, borderColor: color.secondary }),
  },
  ILVO: { ground: (color) => ({ backgroundColor: color.greenDeepSea }) },
  Ostrel: { ring: (color) => ({ borderWidth: 4, borderColor: color.greenAtlantis2 }) },
  FENNIC: { ring: (color) => ({ borderWidth: 4, borderColor: color.customImageBorder }) },
  serith: { ring: (color) => ({ borderWidth: 4, borderColor: color.customImageBorder }) },
});
