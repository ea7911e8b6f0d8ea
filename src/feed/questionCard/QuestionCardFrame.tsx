/*
 * Lays out the shell of a question card: a coloured head with the icon, a body with the heading
 * and the caller's children, and a spinner while the card is busy. The head stands above the body
 * or beside it, depending on the device and its orientation. Its colour follows the kind of
 * question, and the edition decides in which of the two parts the closing sign stands.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { functionByProject } from '@/core/config/editions';
import { useAppSelector } from '@/core/store/hooks';
import { t } from '@/core/texts/translate';
import { device } from '@/platform/device';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { Icon } from '@/ui/icons/Icon';
import { CardContainer } from '@/ui/layout/CardContainer';
import { SpinnerOverlay } from '@/ui/overlays/SpinnerOverlay';
import { useColor } from '@/ui/theme/useColor';

import type { FeedQuestion } from '../newsFeed/newsFeedTypes';
import { QuestionHeading } from './QuestionHeading';
import { QuestionIcon } from './QuestionIcon';
import { styles } from './questionCardStyles';
import { cardQuestionColor, isOneSheetPoll, typeOf } from './questionCardTables';

/**
 * Worked out once, when the module loads. Both the place of the closing sign and the ground behind
 * it depend on it.
 */
const isCloseInBody = functionByProject({ base: true, Ostrel: false });

interface Props extends PropsWithChildren {
  question: FeedQuestion;
  hasResult: boolean;
  isLoading: boolean;
  /** Draws a sign that closes the card. */
  onClose?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** What all question cards have in common: a coloured head with an icon, and the question. */
export function QuestionCardFrame({ question, hasResult, isLoading, onClose, containerStyle, children }: Props) {
  const color = useColor();
  const isLandscape = useAppSelector((state) => state.app.orientation === 'LANDSCAPE');
  // A tablet has the head at the side in either orientation, another device only in landscape.
  const isRow = device.isTablet || isLandscape;
  const type = typeOf(question);
  // Two lookups: the kind gives the name of a theme colour, and the name gives the colour. The
  // One-Sheet check goes first, so such a poll takes the posType colour whatever its type; a
  // question without a type takes that of multi.
  const headColor = color[cardQuestionColor[isOneSheetPoll(question) ? 'posType' : (type ?? 'multi')]];
  // Stays undefined without onClose, and then neither place draws it. Otherwise exactly one does,
  // since their conditions are opposite.
  const close = onClose && <CloseButton onPress={onClose} />;
  return (
    <CardContainer style={[{ backgroundColor: color.cardQuestionFormBg }, isRow && styles.row, containerStyle]}>
      <View
        style={[
          styles.head,
          isRow ? styles.headAside : styles.headAbove,
          { backgroundColor: color.cardQuestionFormHeadBg(headColor) },
        ]}
      >
        <QuestionIcon type={type} />
        {!isCloseInBody && close}
      </View>
      <View style={styles.content}>
        <QuestionHeading question={question} hasResult={hasResult} />
        {children}
        {isCloseInBody && close}
      </View>
      {isLoading && (
        <View style={styles.busy}>
          <SpinnerOverlay />
        </View>
      )}
    </CardContainer>
  );
}

function CloseButton({ onPress }: { onPress: () => void }) {
  const color = useColor();
  // In the head this is false, which React Native skips in a list of styles, so the sign stands
  // directly on the head's colour.
  const ground = isCloseInBody && { backgroundColor: color.cardQuestionFormCloseIconBg };
  return (
    <ButtonCustom
      aria-label={t('CARD_QUESTION.CLOSE_CARD_QUESTION')}
      onPress={onPress}
      buttonStyle={[styles.close, styles.closeSize, ground]}
    >
      <Icon name="md-close" size={24} color={color.cardQuestionFormCloseIcon} />
    </ButtonCustom>
  );
}
