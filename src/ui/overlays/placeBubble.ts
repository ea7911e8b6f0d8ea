import type { LayoutRectangle, ScaledSize } from 'react-native';

/** Between the bubble and what it points at. */
const gap = 10;
/** Between the bubble and the edge of the screen. */
const margin = 8;

interface Span {
  start: number;
  length: number;
}

/** Where a length begins that shall lie before or after the anchor; where there is no room, on the other side. */
const beside = (anchor: Span, length: number, room: number, isBefore: boolean) => {
  const before = anchor.start - gap - length;
  const after = anchor.start + anchor.length + gap;
  const fits = isBefore ? before >= margin : after + length <= room - margin;
  const fitsOther = isBefore ? after + length <= room - margin : before >= margin;
  return isBefore === (fits || !fitsOther) ? before : after;
};

/** Where a length begins that shall have the middle of the anchor, but stay on the screen. */
const across = (anchor: Span, length: number, room: number) =>
  Math.max(margin, Math.min(room - margin - length, anchor.start + (anchor.length - length) / 2));

/** The place of a bubble of the given size, and the point on its edge from which its arrow shows at the anchor. */
export const placeBubble = (
  anchor: LayoutRectangle,
  size: Pick<LayoutRectangle, 'width' | 'height'>,
  window: Pick<ScaledSize, 'width' | 'height'>,
  placement: 'bottom' | 'left',
) => {
  const x = { start: anchor.x, length: anchor.width };
  const y = { start: anchor.y, length: anchor.height };
  const middle = { x: anchor.x + anchor.width / 2, y: anchor.y + anchor.height / 2 };
  if (placement === 'left') {
    const left = beside(x, size.width, window.width, true);
    const top = across(y, size.height, window.height);
    return { left, top, tip: { x: left < anchor.x ? left + size.width : left, y: middle.y } };
  }
  const left = across(x, size.width, window.width);
  const top = beside(y, size.height, window.height, false);
  return { left, top, tip: { x: middle.x, y: top < anchor.y ? top + size.height : top } };
};
