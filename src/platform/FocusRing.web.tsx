import { type CSSProperties, useEffect, useRef } from 'react';
import { createPortal } from 'react-dom';

import { useColor } from '@/ui/theme/useColor';

/** Text fields show by themselves where the keyboard is; elements with -1 are only read out. */
const ringed = ':focus-visible:not([tabindex="-1"], textarea, input:not([type="date"]))';
/** The ring's border, and the room between it and the control. */
const reach = 5;

const follow = (ring: HTMLElement) => {
  let frame = 0;
  // What was scrolled out of sight has no ring.
  const sight = new IntersectionObserver(([entry]) => {
    ring.hidden = !entry?.isIntersecting;
  });
  const place = () => {
    const control = document.querySelector(ringed);
    if (!control) return;
    const { left, top, right, bottom } = control.getBoundingClientRect();
    const inset = [top, innerWidth - right, innerHeight - bottom, left].map((edge) => Math.max(2, edge - reach));
    ring.style.inset = `${inset.join('px ')}px`;
    ring.style.borderRadius = `calc(${getComputedStyle(control).borderTopLeftRadius} + ${reach}px)`;
    frame = requestAnimationFrame(place);
  };
  const onFocus = () => {
    cancelAnimationFrame(frame);
    sight.disconnect();
    ring.hidden = true;
    const control = document.querySelector(ringed);
    if (control) sight.observe(control);
    place();
  };
  addEventListener('focusin', onFocus);
  addEventListener('focusout', onFocus);
  return () => {
    cancelAnimationFrame(frame);
    sight.disconnect();
    removeEventListener('focusin', onFocus);
    removeEventListener('focusout', onFocus);
  };
};

/** Shows which control has the keyboard: above everything, so that nothing cuts it, in two colours for any ground. */
export function FocusRing() {
  const color = useColor();
  const ring = useRef<HTMLDivElement>(null);
  useEffect(() => (ring.current ? follow(ring.current) : undefined), []);
  const style: CSSProperties = {
    position: 'fixed',
    zIndex: 10001,
    border: `3px solid ${color.focusRing}`,
    boxShadow: `0 0 0 2px ${color.backgroundLayout}, inset 0 0 0 2px ${color.backgroundLayout}`,
    pointerEvents: 'none',
  };
  return createPortal(<div ref={ring} hidden style={style} />, document.body);
}
