/*
 * Defines the look of the edit page: a base, and a filled save button for two of the editions.
 * Entries that depend on the theme are functions of its colours, the others plain objects.
 */
import { formPage } from '@/ui/styles/formPage';
import { getStyleByProject } from '@/ui/styles/getStyleByProject';
import type { Colors } from '@/ui/theme/colors';
import { variables } from '@/ui/theme/variables';

/**
 * Has the same two keys as the base, so that the page can use `save` and `saveText` without
 * knowing the edition.
 */
const filledSave = {
  save: (color: Colors) => ({
    minHeight: 36,
    marginEnd: 10,
    paddingHorizontal: variables.spacingSmall,
    borderRadius: variables.borderRadius,
    backgroundColor: color.editProfileSaveButton,
  }),
  saveText: (color: Colors) => ({ fontSize: variables.fontSizeMedium, color: color.white }),
};

export const styles = getStyleByProject({
  base: {
    page: { ...formPage, gap: variables.spacingSmall, paddingBottom: variables.spacingExLarge },
    avatar: { alignSelf: 'center', width: 120 },
    background: { width: '100%', height: 'auto', aspectRatio: 16 / 9 },
    pencil: {
      position: 'absolute',
      alignItems: 'center',
      justifyContent: 'center',
      width: 40,
      height: 40,
      borderRadius: 20,
      ...variables.defaultShadow,
    },
    note: (color: Colors) => ({ fontSize: variables.fontSizeSmall + 1, color: color.settingSubText }),
    // The colour is not used, but taking it lets callers write `styles.save(color)` for each
    // edition.
    save: (_: Colors) => ({ marginEnd: 5 }),
    saveText: (color: Colors) => ({ fontSize: variables.fontSizeMedium, color: color.headerTitle }),
  },
  FENNIC: filledSave,
  serith: filledSave,
});
