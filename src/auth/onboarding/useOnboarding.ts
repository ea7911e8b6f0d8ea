/*
 * Holds the position among the cards and decides what the two buttons do.
 */
import { useState } from 'react';

import { useAppDispatch } from '@/core/store/hooks';

import { completeOnboarding, skipOnboardingComplete } from './onboardingActions';
import { cards } from './onboardingCards';

export const useOnboarding = () => {
  const dispatch = useAppDispatch();
  const [index, setIndex] = useState(0);
  const isLast = index === cards.length - 1;
  return {
    index,
    setIndex,
    isLast,
    skip: () => dispatch(skipOnboardingComplete()),
    // With three cards, a press at index 0 or 1 moves on, and one at index 2 completes the
    // introduction.
    goOn: () => (isLast ? dispatch(completeOnboarding()) : setIndex(index + 1)),
  };
};
