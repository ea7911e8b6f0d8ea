import { t } from '@/core/texts/translate';
import { showDialog } from '@/platform/dialog';
import { openSettings } from '@/platform/system';

/** Says what the member has refused, and opens the place where that can be changed. */
export const alertPermissionDenied = (title: string, body: string) =>
  showDialog(title, body, [
    { text: t('GLOBAL.CANCEL'), style: 'cancel' },
    { text: t('PDF.OPEN_SETTING'), onPress: openSettings },
  ]);
