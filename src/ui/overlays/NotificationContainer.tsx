/*
 * Fades a notice in, keeps it for a while and fades it out, all on one timer that starts on mount.
 * When the timer ends, `hide` runs the animation through the ref and calls `onHidden` only
 * afterwards, so the parent can then remove the notice without cutting the fade short. A press
 * calls `onPress` and leaves the timer alone; taking the notice away at that moment is up to the
 * parent.
 */
import { type PropsWithChildren, useEffect, useEffectEvent, useRef } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AboveAll } from '@/platform/AboveAll';
import { Animate, type AnimateHandle } from '@/ui/animations/Animate';
import { TrackedTouchable } from '@/ui/buttons/TrackedTouchable';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

interface Props extends PropsWithChildren {
  title?: string;
  body: string;
  onPress: () => void;
  /** Called when it has gone by itself. */
  onHidden: () => void;
}

/**
 * Milliseconds from mounting to the start of the fade; with the 200 of the fade itself, `onHidden`
 * comes after about 5200.
 */
const duration = 5000;

/** Tells of something new above every screen, beside a picture, and leaves by itself. */
export function NotificationContainer({ title, body, onPress, onHidden, children }: Props) {
  const color = useColor();
  const { top } = useSafeAreaInsets();
  const view = useRef<AnimateHandle>(null);
  // An effect event sees the props of the latest render. The timer thus reaches the current
  // `onHidden`, and a new callback from the parent does not start the time again.
  const hide = useEffectEvent(async () => {
    await view.current?.run('fadeOut', 200);
    onHidden();
  });
  // Screen readers hear the text again whenever it changes. The filter drops a missing title, so
  // the body is read alone, without a leading ". ".
  useEffect(() => AccessibilityInfo.announceForAccessibility([title, body].filter(Boolean).join('. ')), [title, body]);
  useEffect(() => {
    const timer = setTimeout(() => hide(), duration);
    // A notice that is removed before its time must not call `onHidden` later.
    return () => clearTimeout(timer);
  }, []);

  const ink = { color: color.notificationToastText };
  return (
    <AboveAll>
      <Animate ref={view} enter="fadeIn" duration={200} style={[styles.place, { top: top + 15 }]}>
        <View role="alert">
          <TrackedTouchable
            isHighlightLinks={false}
            onPress={onPress}
            style={[styles.box, { backgroundColor: color.notificationToastBackground }]}
          >
            {children}
            <View style={styles.texts}>
              {!!title && (
                <TextCustom font="fontMedium" numberOfLines={1} style={ink}>
                  {title}
                </TextCustom>
              )}
              <TextCustom numberOfLines={2} style={ink}>
                {body}
              </TextCustom>
            </View>
          </TrackedTouchable>
        </View>
      </Animate>
    </AboveAll>
  );
}

/**
 * Nine tenths of the width, up to 500: a parent of 400 gives 360, one of 800 gives 500 instead of
 * 720.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', alignSelf: 'center', width: '90%', maxWidth: 500 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderRadius: 5,
    boxShadow: '0 3px 10px rgba(0,0,0,.3)',
  },
  texts: { flex: 1, gap: variables.spacingExSmall },
});
