/*
 * Asks the member what an article did to them and sends the chosen answer. The choices come from a
 * table, so each button takes its text, drawing, tracking names and feedback from one entry. A
 * press goes through `react`, and success leads to `finish`, which closes the page.
 */
import { StyleSheet, View } from 'react-native';

import { useAppDispatch } from '@/core/store/hooks';
import { t } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes';
import { useNav } from '@/navigation/useNav';
import { useRequest } from '@/navigation/useRequest';
import { showDialog } from '@/platform/dialog';
import { actionCategory } from '@/services/tracking/actionCategory';
import { eventsAction } from '@/services/tracking/eventsAction';
import { TrackedButton } from '@/ui/buttons/ButtonCustom';
import { Drawing } from '@/ui/icons/Drawing';
import { SafeView } from '@/ui/layout/SafeView';
import { SpinnerOverlay } from '@/ui/overlays/SpinnerOverlay';
import { formPage } from '@/ui/styles/formPage';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import { articleReactionsLoad } from '../comments/commentArticleActions';
import { type CommunityFeedback, reaction } from './reactionActions';
import { reactionChoices } from './reactionChoices';

/**
 * Keeps the request and the navigation out of the component, which needs only `react` and the busy
 * flag.
 */
const useReaction = ({ articleId, isReloadListComment }: ScreenProps<'Reaction'>['route']['params']) => {
  const dispatch = useAppDispatch();
  const nav = useNav<'Reaction'>();
  const { isLoading, send } = useRequest();

  // Passed as the success callback, so after a failure the page stays open and another choice can
  // be made.
  const finish = () => {
    // Only asked for when a list of activities is to be brought up to date; it then loads again
    // from its first page.
    if (isReloadListComment) dispatch(articleReactionsLoad({ articleId, pageNumber: 0 }));
    nav.goBack();
  };
  const react = (communityFeedback: CommunityFeedback) =>
    send(reaction, { articleId, communityFeedback }, finish, ({ message }) => {
      // The failure is told only while this page is in front. A member who has moved on is not
      // disturbed, unlike with a comment, whose failure is shown on whatever page is open.
      if (nav.isFocused()) showDialog(message);
    });
  return { isLoading, react };
};

export default function ReactionScreen({ route: { params } }: ScreenProps<'Reaction'>) {
  const color = useColor();
  // The whole params go to the hook, while eventLabel is read here for the tracking of each
  // button. A border is drawn above every choice but the first, so three choices would have two
  // lines between them.
  const { isLoading, react } = useReaction(params);
  return (
    <>
      <SafeView scrollAble scrollViewProps={{ contentContainerStyle: formPage }}>
        <TextCustom role="heading" font="fontMedium" style={styles.question}>
          {t('REACTION.WHAT_DO_YOU_THINK')}
        </TextCustom>
        <View>
          {reactionChoices.map(({ feedback, event, text, icon }, index) => (
            <TrackedButton
              key={feedback}
              aria-label={t(text)}
              eventAction={eventsAction.Reaction[event]}
              eventCategory={actionCategory.Reaction[event]}
              eventParam={{ eventLabel: params.eventLabel }}
              onPress={() => react(feedback)}
              buttonStyle={[
                styles.choice,
                index > 0 && { borderTopWidth: 1, borderTopColor: color.cardArticleFooterBorderTop },
              ]}
            >
              <TextCustom style={styles.text}>{t(text)}</TextCustom>
              <Drawing name={icon} width={30} height={30} color={color.reactFillIconColor} />
            </TrackedButton>
          ))}
        </View>
      </SafeView>
      {isLoading && <SpinnerOverlay />}
    </>
  );
}

/**
 * The text takes all free width and so pushes the drawing to the right edge. The height is a
 * minimum, so a long text that wraps can make its row taller.
 */
const styles = StyleSheet.create({
  question: { fontSize: variables.fontSizeLarge, lineHeight: 1.28 * variables.fontSizeLarge },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: variables.spacingSmall,
    minHeight: 60,
    paddingHorizontal: 4,
  },
  text: { flex: 1, fontSize: variables.fontSizeMedium },
});
