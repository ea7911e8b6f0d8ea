import { type TextKey, t } from '@/core/texts/translate';
import { showDialog } from '@/platform/dialog';
import type { PickOptions } from '@/platform/media';
import { ActionSheet } from '@/ui/overlays/ActionSheet';
import { alertPermissionDenied } from '@/ui/overlays/alertPermissionDenied';

interface PickerOptions extends PickOptions {
  /** In megabytes; larger files are refused. */
  maxSize: number;
}

interface RowOptions {
  /** Null leaves the header out. */
  title?: TextKey | null;
  /** The rows: the camera, the library, and the wish to have no photo. */
  data?: TextKey[];
  optionsPicker?: Partial<PickerOptions>;
}

export interface PickedFile {
  uri: string;
  fileName: string;
  fileSize?: number;
  /** "image/jpeg" */
  mimeType?: string;
  width: number;
  height: number;
  isRemovePhoto?: false;
}

export type ImagePickerResult = PickedFile | { isRemovePhoto: true; uri?: undefined };

const defaults: PickerOptions = {
  mediaType: 'photo',
  quality: 0.75,
  maxWidth: 480,
  maxHeight: 480,
  allowsEditing: true,
  maxSize: 10,
  maxFiles: 1,
};

const takeOrChoose = ['IMAGE_PICKER.TAKE_PHOTO', 'IMAGE_PICKER.CHOOSE_LIBRARY'] as const;
export const optionsSelectBackground: RowOptions = { data: [...takeOrChoose] };
export const optionsSelectAvatar: RowOptions = { data: [...takeOrChoose, 'IMAGE_PICKER.REMOVE_PHOTO'] };

const loadMedia = () => import('@/platform/media');

const pick = async (from: 'camera' | 'library', options: PickerOptions): Promise<PickedFile[]> => {
  const { askCamera, pickMedia } = await loadMedia();
  if (from === 'camera' && !(await askCamera())) {
    alertPermissionDenied(t('ADD_PROFILE_PICTURE.CAMERA_DENIED'), t('ADD_PROFILE_PICTURE.CAMERA_PERMISSION_DENIED'));
    return [];
  }
  const files = await pickMedia(from, options);
  const small = files.filter(({ fileSize = 0 }) => fileSize <= options.maxSize * 1024 * 1024);
  if (small.length < files.length) showDialog('', t('MY_PROFILE.IMAGE_MAX_SIZE', { s: options.maxSize }));
  return small.map((file) => ({
    uri: file.uri,
    fileName: file.fileName ?? file.uri.slice(file.uri.lastIndexOf('/') + 1),
    fileSize: file.fileSize,
    mimeType: file.mimeType,
    width: file.width,
    height: file.height,
  }));
};

/** Lets the member take a photo or a video, choose one, or remove the present one. */
export const ImagePickerCustom = {
  /** Every file reaches `onItem`; `onCancel` is told when there is none. */
  show: (
    { title = 'ADD_PROFILE_PICTURE.SELECT_AVATAR', data = [...takeOrChoose], optionsPicker }: RowOptions,
    onItem: (result: ImagePickerResult) => void,
    onCancel?: () => void,
  ) => {
    // Browsers open their file dialog only right after a press: what it needs must be there by then.
    loadMedia().catch(() => undefined);
    const launch = async (from: 'camera' | 'library') => {
      try {
        const files = await pick(from, { ...defaults, ...optionsPicker });
        files.forEach(onItem);
        if (!files.length) onCancel?.();
      } catch {
        showDialog(t('GLOBAL.ERROR'), t('ERROR.SOMETHINGS_WENT_WRONG'));
        onCancel?.();
      }
    };
    const acts = [() => launch('camera'), () => launch('library'), () => onItem({ isRemovePhoto: true })];
    const rows = data.map((key, index) => ({ text: t(key), onPress: acts[index] }));
    ActionSheet.show({ title: title && t(title), data: rows }, undefined, onCancel);
  },
};
