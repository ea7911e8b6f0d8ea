/*
 * Lays out one question: back and exit at the top, then the text, the scale of faces and the
 * server's buttons. It holds no state of its own; the pager passes the chosen answer in and
 * handles the presses through callbacks.
 */
import { ActivityIndicator, View } from 'react-native';

import { t } from '@/core/texts/translate';
import { ButtonCustom, type ButtonProps, TrackedButton } from '@/ui/buttons/ButtonCustom';
import type { TrackedEvent } from '@/ui/buttons/trackPress';
import { Icon } from '@/ui/icons/Icon';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

import { ConfidenceScale } from './ConfidenceScale';
import { ImpactButton } from './ImpactButton';
import { ItalicText } from './ItalicText';
import { styles } from './measuringImpactStyles';
import type { MeasuringImpactAnswer, MeasuringImpactQuestion } from './measuringImpactTypes';
import { useMobileColor } from './useMobileColor';

interface Props {
  question: MeasuringImpactQuestion;
  chosen?: MeasuringImpactAnswer;
  /**
   * The same on each page, as the pager takes it from the first question.
   */
  chosenColor: string;
  /**
   * True while the answers are being sent. It locks the scale and the server's buttons, so the
   * answers can't change under the request, and adds a spinner; back and exit stay usable.
   */
  isSaving: boolean;
  onChoose: (answer: MeasuringImpactAnswer) => void;
  onBack: () => void;
  /**
   * Called by whichever of the server's buttons is pressed; the pager decides whether that turns
   * the page or submits.
   */
  onNext: () => void;
  /**
   * Brings the tracking details along with `onPress`, because they name the page, which only the
   * pager knows.
   */
  exit: Pick<ButtonProps, 'onPress'> & TrackedEvent;
}

/**
 * The server's buttons stay disabled until `chosen` is set, so no question can be skipped on the
 * way forward.
 */
export function Question({ question, chosen, chosenColor, isSaving, onChoose, onBack, onNext, exit }: Props) {
  const color = useColor();
  const colorOf = useMobileColor();
  return (
    <View style={styles.question}>
      <View style={styles.top}>
        <ButtonCustom aria-label={t('GLOBAL.BACK')} onPress={onBack} buttonStyle={styles.topButton}>
          <Icon name="ios-arrow-back" color={color.textColor} />
          <TextCustom>{t('GLOBAL.BACK')}</TextCustom>
        </ButtonCustom>
        <TrackedButton aria-label={t('CARD_MEASURING_IMPACT.EXIT')} {...exit} buttonStyle={styles.topButton}>
          <TextCustom>{t('CARD_MEASURING_IMPACT.EXIT')}</TextCustom>
          <Icon name="md-close" color={color.textColor} />
        </TrackedButton>
      </View>
      <ItalicText role="heading" style={styles.questionText}>
        {question.question}
      </ItalicText>
      <ConfidenceScale
        question={question}
        chosen={chosen}
        chosenColor={chosenColor}
        disabled={isSaving}
        onChoose={onChoose}
      />
      <View style={styles.actions}>
        {question.actions.map((action) => (
          <ImpactButton
            key={action.actionSequence}
            title={action.actionName}
            ground={colorOf(action)}
            disabled={!chosen || isSaving}
            onPress={onNext}
          />
        ))}
        {isSaving && <ActivityIndicator color={color.textColor} accessibilityLabel={t('GLOBAL.LOADING')} />}
      </View>
    </View>
  );
}
