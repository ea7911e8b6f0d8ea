import { useState } from 'react';
import { View } from 'react-native';

import { Picture } from '@/platform/Picture';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { ImagePickerCustom, type ImagePickerResult, optionsSelectAvatar } from '@/ui/media/ImagePickerCustom';
import { showToast } from '@/ui/overlays/toast';

import { styles } from './components';

export function Media() {
  const [photo, setPhoto] = useState<ImagePickerResult>();
  return (
    <View style={styles.row}>
      {photo?.uri && <Picture uri={photo.uri} style={{ width: 60, height: 60, borderRadius: 30 }} />}
      <ButtonCustom
        secondary
        title="Photo"
        onPress={() => ImagePickerCustom.show(optionsSelectAvatar, setPhoto, () => showToast('No photo'))}
      />
      <ButtonCustom
        secondary
        title="Small files"
        onPress={() =>
          ImagePickerCustom.show({ title: null, optionsPicker: { maxSize: 0.001, maxHeight: 5000 } }, setPhoto)
        }
      />
    </View>
  );
}
