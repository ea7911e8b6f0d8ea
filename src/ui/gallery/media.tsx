/*
 * Offers buttons that try out the media components: the photo picker, the viewer for pictures and
 * videos, downloads and the embedded player. The viewer hangs on one state, the name of a set in
 * `views`: a press stores the name, which opens the modal and picks its data, and closing clears
 * it again. The photo buttons keep their own state, apart from the viewer.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { api } from '@/core/config/api';
import { Picture } from '@/platform/Picture';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { download } from '@/ui/media/download';
import { EmbedVideoPlayer } from '@/ui/media/EmbedVideoPlayer';
import { ImagePickerCustom, type ImagePickerResult, optionsSelectAvatar } from '@/ui/media/ImagePickerCustom';
import { MediaView } from '@/ui/media/MediaView';
import { ModalWrapper } from '@/ui/modals/ModalWrapper';
import { showToast } from '@/ui/overlays/toast';

import { styles } from './components';

const server = `${api.baseURLMedia}/media`;
const pictures = ['articles/morning-walk.jpg', 'avatars/member-1.jpg', 'avatars/member-2.jpg'].map((file) => ({
  uri: `${server}/${file}`,
  type: 'image',
}));
const video = { uri: `${server}/videos/lake.mp4`, type: 'video' };
const lost = { uri: `${server}/nowhere.mp4`, type: 'video' };
/**
 * The keys serve twice, as button titles and as the values of `shown`, and their order is the
 * order of the buttons. `Mixed` comes to five entries: three pictures and two videos.
 */
const views = { Pictures: pictures, Picture: pictures.slice(0, 1), Mixed: [...pictures, video, lost], Video: [video] };

export function Media() {
  // Undefined means closed. The check of `shown` inside the modal keeps `views` from being looked
  // up without a name.
  const [shown, setShown] = useState<keyof typeof views>();
  const [isPlayerShown, setPlayerShown] = useState(false);
  const close = () => setShown(undefined);
  return (
    <>
      <PhotoButtons />
      <View style={styles.row}>
        {Object.keys(views).map((name) => (
          <ButtonCustom key={name} secondary title={name} onPress={() => setShown(name as keyof typeof views)} />
        ))}
        <ButtonCustom
          secondary
          title="PDF"
          onPress={() => download(`${server}/documents/one-sheet.pdf`, (percent) => showToast(`${percent} %`))}
        />
        <ButtonCustom secondary title="Lost PDF" onPress={() => download(`${server}/nowhere.pdf`)} />
        <ButtonCustom secondary title="Video service" onPress={() => setPlayerShown(true)} />
      </View>
      {isPlayerShown && <EmbedVideoPlayer url="https://vimeo.com/1" />}
      <ModalWrapper visible={!!shown} disableWrapper onRequestClose={close}>
        {shown && <MediaView data={views[shown]} index={1} close={close} />}
      </ModalWrapper>
    </>
  );
}

/**
 * Both buttons write to the same `photo`, so a later pick replaces the earlier one. The preview
 * appears only once there is a `uri`.
 */
function PhotoButtons() {
  const [photo, setPhoto] = useState<ImagePickerResult>();
  // Works in two steps: the outer call fixes the options while rendering, and the function it
  // returns opens the picker on a press. Without the second step the picker would open on every
  // render.
  const pick = (options: typeof optionsSelectAvatar) => () =>
    ImagePickerCustom.show(options, setPhoto, () => showToast('No photo'));
  const smallFiles = { title: null, optionsPicker: { maxSize: 0.001, maxHeight: 5000 } };
  return (
    <View style={styles.row}>
      {photo?.uri && <Picture uri={photo.uri} style={{ width: 60, height: 60, borderRadius: 30 }} />}
      <ButtonCustom secondary title="Photo" onPress={pick(optionsSelectAvatar)} />
      <ButtonCustom secondary title="Small files" onPress={pick(smallFiles)} />
    </View>
  );
}
