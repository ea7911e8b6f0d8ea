import { useRef } from 'react';

export interface PressLimits {
  /** Ignores every press, but looks as usual. */
  disableSubmit?: boolean;
  /** How many presses count until a second has passed. */
  maxSubmitCount?: number;
  /** Milliseconds after a press in which the next one does not count. */
  delaySubmit?: number;
}

/** Tells of each press whether it counts: a trembling finger or a slow phone makes two of one. */
export const usePressGuard = ({ disableSubmit, maxSubmitCount, delaySubmit = 0 }: PressLimits) => {
  const count = useRef(0);
  const busyUntil = useRef(0);
  return () => {
    setTimeout(() => {
      count.current = 0;
    }, 1000);
    if (disableSubmit || (maxSubmitCount && count.current >= maxSubmitCount)) return false;
    count.current++;
    const now = performance.now();
    if (now < busyUntil.current) return false;
    busyUntil.current = now + delaySubmit;
    return true;
  };
};
