/*
 * Gives Avatar its ground and its shadow, with a base and entries for single editions; the ground
 * is a function because it depends on the theme's colours and on whether there is a photo.
 */
import { getStyleByProject } from '@/ui/styles/getStyleByProject';
import type { Colors } from '@/ui/theme/colors';
import { variables } from '@/ui/theme/variables';

interface Avatar {
  hasPhoto: boolean;
  /** Turns the colours of the icon and its ground round. */
  reverseColor?: boolean;
}

/**
 * Yields false when it is off, and spreading false into a style adds nothing.
 */
const ring = (color: Colors, isOn: boolean) => isOn && { borderWidth: 1, borderColor: color.white };

export const avatarStyles = getStyleByProject({
  base: {
    // The photo is asked about first, so `reverseColor` matters only for an avatar that shows its
    // icon.
    ground: (color: Colors, { hasPhoto, reverseColor }: Avatar) => ({
      backgroundColor: hasPhoto ? color.grey5 : reverseColor ? color.myUserAvatarBg : color.myAvatarContainer,
    }),
    shadow: variables.defaultShadow,
  },
  ILVO: { ground: (color) => ({ backgroundColor: color.greenDeepSea }) },
  Ostrel: { ground: (color, { hasPhoto }) => ({ backgroundColor: color.blackMirage, ...ring(color, hasPhoto) }) },
  ZORET: { ground: (color, { hasPhoto }) => ({ backgroundColor: color.myAvatarContainer, ...ring(color, hasPhoto) }) },
  FENNIC: { shadow: { boxShadow: 'none', shadowOpacity: 0, elevation: 0 } },
});
