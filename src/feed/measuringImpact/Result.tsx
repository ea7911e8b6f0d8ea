/*
 * Draws the last page of the poll: a header with picture and title, a body if there is one, and
 * the server's buttons. Each of these closes the poll, whatever its sequence.
 */
import { View } from 'react-native';

import { functionByProject } from '@/core/config/editions';
import { Drawing } from '@/ui/icons/Drawing';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

import { ImpactButton } from './ImpactButton';
import { ItalicText } from './ItalicText';
import { styles } from './measuringImpactStyles';
import type { MeasuringImpactPoll, MeasuringImpactResult } from './measuringImpactTypes';
import { useMobileColor } from './useMobileColor';

/**
 * `as const` keeps the drawing names literal, so they can be checked against the names that
 * `Drawing` takes.
 */
const pictures = { CARD_1: 'handShake2', CARD_2: 'like2', CARD_3: 'body2' } as const;

/**
 * Only the name of the colour is settled at load; its value is looked up on each render and so
 * follows the theme.
 */
const ground = functionByProject<'bluePacific' | 'primary'>({ base: 'bluePacific', ILVO: 'primary' });
/**
 * Where this is false, the poll's own colour is passed over even if the server sent one.
 */
const hasOwnColor = functionByProject({ base: false, serith: true });

interface Props {
  poll: MeasuringImpactPoll;
  result: MeasuringImpactResult;
  onClose: () => void;
}

/** What the member's answers say. */
export function Result({ poll, result, onClose }: Props) {
  const color = useColor();
  const colorOf = useMobileColor();
  // The cast satisfies the compiler only: any other `cardType` gives `undefined`, and the whole
  // header is left out.
  const picture = pictures[result.cardType as keyof typeof pictures];
  const backgroundColor = (hasOwnColor && colorOf(poll)) || color[ground];
  return (
    <>
      {picture && (
        <View style={[styles.header, { backgroundColor }]}>
          <Drawing name={picture} width={50} height={50} color={color.white} />
          <TextCustom role="heading" font="fontMedium" style={styles.headerTitle(color)}>
            {result.cardTitle}
          </TextCustom>
        </View>
      )}
      {result.cardBody ? <ItalicText style={styles.body}>{result.cardBody}</ItalicText> : null}
      <View style={styles.actions}>
        {result.actions.map((action) => (
          <ImpactButton
            key={action.actionSequence}
            title={action.actionName}
            ground={colorOf(action) || color.greenAtlantis2}
            onPress={onClose}
          />
        ))}
      </View>
    </>
  );
}
