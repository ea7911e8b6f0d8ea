/*
 * Draws a picture whose size, turn and tilt follow three two-finger gestures that may run at once.
 * Each gesture writes the `now` of its own sum while the fingers move, the animated style reads
 * it, and the end of the gesture stores it as the start of the next one.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { interpolate, type SharedValue, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

/** A value that adds up over gestures. */
const useSum = (start: number) => ({ now: useSharedValue(start), before: useSharedValue(start) });
const keep = ({ now, before }: Record<'now' | 'before', SharedValue<number>>) => {
  'worklet';
  // Without this the next gesture would jump back: after a pinch to 2, a pinch by 1.5 gives 3, not
  // 1.5.
  before.set(now.get());
};

/** A picture that two fingers zoom, turn, and tilt away by moving up. */
export function ZoomableImage({ uri }: { uri: string }) {
  // Starts at 1 because pinches multiply; the other two add up and start at 0.
  const scale = useSum(1);
  const turn = useSum(0);
  const travel = useSum(0);

  const pinch = Gesture.Pinch()
    .onUpdate((event) => scale.now.set(scale.before.get() * event.scale))
    .onEnd(() => keep(scale));
  const rotation = Gesture.Rotation()
    .onUpdate((event) => turn.now.set(turn.before.get() + event.rotation))
    .onEnd(() => keep(turn));
  const tilt = Gesture.Pan()
    .minPointers(2)
    .maxPointers(2)
    .minDistance(10)
    .averageTouches(true)
    .onUpdate((event) => travel.now.set(travel.before.get() + event.translationY))
    .onEnd(() => keep(travel));

  // Moving up by 250 tilts by 0.5 rad; the clamp holds the tilt between 0 and 1 rad.
  const look = useAnimatedStyle(() => ({
    transform: [
      { perspective: 200 },
      { scale: scale.now.get() },
      { rotate: `${turn.now.get()}rad` },
      { rotateX: `${interpolate(travel.now.get(), [-500, 0], [1, 0], 'clamp')}rad` },
    ],
  }));

  return (
    // One finger turns the page around the picture, which browsers do by themselves.
    <GestureDetector gesture={Gesture.Simultaneous(pinch, rotation, tilt)} touchAction="pan-x">
      <View style={styles.frame}>
        <Animated.View style={[styles.picture, look]}>
          <Image source={uri} contentFit="contain" style={styles.picture} />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
