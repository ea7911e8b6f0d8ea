/*
 * Shows the media view as a screen, with the route's parameters as its props.
 */
import { MediaView } from '@/ui/media/MediaView';

import type { ScreenProps } from './routes';
import { useNav } from './useNav';

export default function MediaViewScreen({ route }: ScreenProps<'MediaView'>) {
  const { goBack } = useNav();
  return <MediaView {...route.params} close={goBack} />;
}
