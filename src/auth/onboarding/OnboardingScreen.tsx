/*
 * Shows the cards in a pager above two buttons, with the position held by useOnboarding. The pager
 * reports a new page through setIndex and the right button moves on through goOn, so both change
 * the same index, and the button's title follows it. Nothing here navigates: skipping and
 * finishing go through the hook's handlers.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { t } from '@/core/texts/translate';
import { keepPortrait } from '@/platform/orientation';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { Pager } from '@/ui/layout/Pager';
import { SafeView } from '@/ui/layout/SafeView';

import { OnboardingCard } from './OnboardingCard';
import { cards } from './onboardingCards';
import { styles } from './onboardingStyles';
import { useOnboarding } from './useOnboarding';

/** Introduces a new member to the application, in three cards. */
export default function OnboardingScreen() {
  const { index, setIndex, isLast, skip, goOn } = useOnboarding();
  // The empty list makes this run once, on mount; if keepPortrait returns a function, React calls
  // it when the screen goes.
  useEffect(keepPortrait, []);

  const button = (title: string, onPress: () => void) => (
    <ButtonCustom clear title={title} accessibilityHint={t('ONBOARDING.ACCESS_NAV_CLOSE')} onPress={onPress} />
  );
  return (
    <SafeView edges={['top', 'left', 'right', 'bottom']}>
      <View style={styles.cards}>
        <Pager index={index} onIndexChange={setIndex}>
          {cards.map((card, at) => (
            <OnboardingCard key={card.title} {...card} number={at + 1} />
          ))}
        </Pager>
      </View>
      <View style={styles.footer}>
        {button(t('ONBOARDING.SKIP'), skip)}
        {button(t(isLast ? 'ONBOARDING.EXIT' : 'ONBOARDING.NEXT'), goOn)}
      </View>
    </SafeView>
  );
}
