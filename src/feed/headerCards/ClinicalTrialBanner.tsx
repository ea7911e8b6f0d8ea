/*
 * Shows a closable card that opens the page on clinical trials. Whether it appears hangs on a flag
 * in the store, not on state of its own: closing sets the flag, and the banner then renders
 * nothing.
 */
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { t } from '@/core/texts/translate';
import { webUrl } from '@/services/links/linkTable';
import { openLink } from '@/services/links/openLink';
import { actionCategory } from '@/services/tracking/actionCategory';
import { eventsAction } from '@/services/tracking/eventsAction';
import { TrackedButton } from '@/ui/buttons/ButtonCustom';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

import { updateRefCard } from '../newsFeed/newsFeedActions';
import { type ClosableCardProps, HeaderCard } from './HeaderCard';

/** Announces a clinical trial until the member has closed it, on whichever device. */
export function ClinicalTrialBanner({ onClose, containerStyle }: ClosableCardProps) {
  const color = useColor();
  const dispatch = useAppDispatch();
  const isRead = useAppSelector((state) => state.newsFeed.refCardInfo.read);
  // This return has to stay below the hooks, which React needs to run in the same order at each
  // render.
  if (isRead) return null;

  // Closing does two things: it marks the card as read in the store and tells the parent. Pressing
  // the text only opens the link, so the banner is still there afterwards.
  const close = () => {
    dispatch(updateRefCard(true));
    onClose();
  };
  return (
    <HeaderCard containerStyle={containerStyle} onClose={close}>
      <TrackedButton
        eventAction={eventsAction.NewsFeed.newsfeed_click_banner}
        eventCategory={actionCategory.NewsFeed.newsfeed_click_banner}
        eventParam={{ eventLabel: t('TRACKING.CLINICAL_TRIAL') }}
        onPress={() => openLink(webUrl.clinicalTrials)}
      >
        <TextCustom style={{ color: color.dark, textAlign: 'center' }}>{t('CARD_GUIDE.NEW_CLINICAL')}</TextCustom>
      </TrackedButton>
    </HeaderCard>
  );
}
