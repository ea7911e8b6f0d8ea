/*
 * Shows the message about newer articles from the store and, when pressed, plays the leaving
 * animation before it tells the parent.
 */
import { useRef } from 'react';

import { useAppSelector } from '@/core/store/hooks';
import { Animate, type AnimateHandle } from '@/ui/animations/Animate';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { Icon } from '@/ui/icons/Icon';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import { styles } from './newFeedStyles';

/** Floats over the feed while the server has newer articles than its top; a press brings them. */
export function NewArticlesButton({ onPress }: { onPress: () => void }) {
  const color = useColor();
  const message = useAppSelector(({ newsFeed: { articleCount } }) => articleCount?.isShow && articleCount.message);
  const view = useRef<AnimateHandle>(null);
  // Stands after the hooks, so that they run in the same order whether or not there is a message.
  // A count that is missing or not to be shown ends here, as does an empty message.
  if (!message) return null;

  const press = async () => {
    // The parent is told only when the animation is over. Without a handle the await passes at
    // once and onPress still runs.
    await view.current?.run('zoomOut');
    onPress();
  };
  return (
    <Animate ref={view} enter="zoomIn" style={styles.newArticles}>
      <ButtonCustom aria-label={message} onPress={press} buttonStyle={styles.newArticlesButton(color)}>
        <Icon name="md-arrow-round-up" size={variables.fontSizeMedium} color={color.white} />
        <TextCustom font="fontMedium" style={{ color: color.newFeedsNewPostTextButton }}>
          {message}
        </TextCustom>
      </ButtonCustom>
    </Animate>
  );
}
