/*
 * Renders the opening page of a poll: a coloured header with the title, a body if there is one,
 * and the server's buttons. A press either starts the questions or closes the poll, through the
 * callbacks that the modal passes in. Colours from the server come first, and the theme's fill in
 * where they are empty.
 */
import { View } from 'react-native';

import { t } from '@/core/texts/translate';
import { Drawing } from '@/ui/icons/Drawing';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

import { ImpactButton } from './ImpactButton';
import { ItalicText } from './ItalicText';
import { styles } from './measuringImpactStyles';
import type { MeasuringImpactPoll } from './measuringImpactTypes';
import { trackStage } from './trackStage';
import { useMobileColor } from './useMobileColor';

interface Props {
  poll: MeasuringImpactPoll;
  pollId: number;
  onStart: () => void;
  onClose: () => void;
}

/** Says what the poll is about, and lets the member choose whether to take part. */
export function Greeting({ poll, pollId, onStart, onClose }: Props) {
  const color = useColor();
  const colorOf = useMobileColor();
  const { groupTitle, groupBody, pollActions, pollQuestions } = poll;
  // Without questions there is nothing to start, so a single close button replaces the server's
  // own. Otherwise the list is copied before `reverse`, which works in place and would change the
  // poll in the store.
  return (
    <>
      <View style={[styles.header, styles.greeting, { backgroundColor: colorOf(poll) || color.bluePacific }]}>
        <Drawing name="handWelcome" width={50} height={50} color={color.white} />
        <TextCustom role="heading" font="fontMedium" style={styles.headerTitle(color)}>
          {groupTitle}
        </TextCustom>
      </View>
      {groupBody ? <ItalicText style={styles.body}>{groupBody}</ItalicText> : null}
      <View style={styles.actions}>
        {pollQuestions.length ? (
          // The one that starts stands last.
          [...pollActions].reverse().map((action) => {
            // Sequence 1 starts and any other number closes, with tracking on the closing ones
            // only. Actions 1 and 2 thus appear as 2, 1.
            const isStart = action.actionSequence === 1;
            return (
              <ImpactButton
                key={action.actionSequence}
                title={action.actionName}
                ground={colorOf(action) || (isStart ? color.greenAtlantis2 : color.bluePacific)}
                onPress={isStart ? onStart : onClose}
                {...(!isStart && trackStage('maybe_later', pollId))}
              />
            );
          })
        ) : (
          <ImpactButton title={t('GLOBAL.CLOSE')} onPress={onClose} />
        )}
      </View>
    </>
  );
}
