import { t } from '@/core/texts/translate';
import { formatDateCurrent } from '@/core/utils/dates';
import { showDialog } from '@/platform/dialog';

/** Saves the PDF of the Patient One-Sheet on the phone, and tells how that ended. */
export const download = async (url: string | undefined, onProgress?: (percent: number) => void) => {
  if (!url) return;
  const name = `Velmora_POS${formatDateCurrent()}.pdf`;
  try {
    const { saveFile } = await import('@/platform/files');
    if (await saveFile({ url, name, mime: 'application/pdf', onProgress })) showDialog(t('PDF.DOWNLOAD_SUCCESS'), name);
  } catch {
    showDialog(t('GLOBAL.ERROR'), t('PDF.DOWNLOAD_ERROR'));
  }
};
