/*
 * Wraps a trigger in a view, measures that view when the bubble is to open, and keeps the
 * rectangle in state. That one state also says whether the bubble is open: setting it draws the
 * bubble above the page, clearing it takes the bubble away.
 */
import { type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type LayoutRectangle, View } from 'react-native';

import { AboveAll } from '@/platform/AboveAll';
import { TrackedTouchable } from '@/ui/buttons/TrackedTouchable';

import { Backdrop } from './Backdrop';
import { Bubble, type BubbleProps } from './Bubble';

export interface PopoverHandle {
  open: () => void;
  close: () => void;
}

export interface PopoverProps extends BubbleProps {
  ref?: Ref<PopoverHandle>;
  /** Opens the bubble when it is pressed; without a `label` only the handle does. */
  trigger: ReactElement;
  onClose?: () => void;
}

/** A bubble that points at the element which opens it. */
export function Popover({ ref, trigger, onClose, ...bubble }: PopoverProps) {
  const place = useRef<View>(null);
  const [anchor, setAnchor] = useState<LayoutRectangle>();
  // The rectangle arrives in a callback, so nothing shows until then. Measuring anew at each
  // opening catches a trigger that has moved since.
  const open = () => place.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));
  // It does not ask whether the bubble is open, so calling it through the handle runs onClose even
  // when nothing was showing.
  const close = () => {
    setAnchor(undefined);
    onClose?.();
  };
  useImperativeHandle(ref, () => ({ open, close }));
  return (
    <>
      <View ref={place} collapsable={false}>
        {bubble.label ? (
          <TrackedTouchable aria-label={bubble.label} aria-expanded={!!anchor} onPress={open}>
            {trigger}
          </TrackedTouchable>
        ) : (
          trigger
        )}
      </View>
      {anchor && (
        <AboveAll onBack={close}>
          <Backdrop opacity={0} onPress={close}>
            <Bubble {...bubble} anchor={anchor} />
          </Backdrop>
        </AboveAll>
      )}
    </>
  );
}
