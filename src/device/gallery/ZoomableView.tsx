import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, type View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { isPressIgnored } from '@/platform/gestures/pressPause';
import { useWheelZoom } from '@/platform/zoom/useWheelZoom';

type Props = {
  width: number;
  height: number;
  isReady: boolean;
  /** The largest scale, and the scale after a double tap. */
  maxScale?: number;
  doubleTapScale?: number;
  children: ReactNode;
};

const atOnce = (value: number) => {
  'worklet';
  return value;
};

/** Zooms its content with two fingers or a double tap. It springs back when the fingers leave, or at the next double tap. */
export const ZoomableView = ({ width, height, isReady, maxScale = 15, doubleTapScale = 3, children }: Props) => {
  const box = useRef<View>(null);
  const [isNear, setNear] = useState(false);
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  /** The point between the fingers, measured from the middle of the view. */
  const touch = useSharedValue({ x: 0, y: 0 });
  /** The point of the content that was under the fingers when the gesture began, and the scale at that moment. */
  const held = useSharedValue({ x: 0, y: 0, scale: 1 });

  const touchAt = (left: number, top: number) => {
    'worklet';
    touch.set({ x: left - width / 2, y: top - height / 2 });
  };

  const hold = () => {
    'worklet';
    const now = scale.get();
    held.set({ x: (touch.get().x - x.get()) / now, y: (touch.get().y - y.get()) / now, scale: now });
  };

  /** Scales the content, and keeps the held point under the fingers. */
  const zoom = (factor: number, move = atOnce) => {
    'worklet';
    const next = clamp(held.get().scale * factor, 1, maxScale);
    scale.set(move(next));
    x.set(move(touch.get().x - held.get().x * next));
    y.set(move(touch.get().y - held.get().y * next));
  };

  const springBack = () => {
    'worklet';
    scale.set(withTiming(1));
    x.set(withTiming(0));
    y.set(withTiming(0));
    scheduleOnRN(setNear, false);
  };

  const pinch = Gesture.Pinch()
    .enabled(isReady)
    .onTouchesMove(({ allTouches: [one, other] }) => {
      if (one && other) touchAt((one.x + other.x) / 2, (one.y + other.y) / 2);
    })
    .onStart(hold)
    .onUpdate((event) => zoom(event.scale))
    .onEnd(springBack);

  const doubleTap = Gesture.Tap()
    .enabled(isReady)
    .numberOfTaps(2)
    .runOnJS(true)
    .onEnd((event) => {
      // The user may still be tapping after having opened the picture.
      if (isPressIgnored()) return;
      if (scale.get() > 1) {
        springBack();
        return;
      }
      touchAt(event.x, event.y);
      hold();
      zoom(doubleTapScale, withTiming);
      setNear(true);
    });

  // Starts after a very short distance: before a carousel around it does.
  const drag = Gesture.Pan()
    .enabled(isReady && isNear)
    .minDistance(2)
    .maxPointers(1)
    .onChange((event) => {
      x.set(x.get() + event.changeX);
      y.set(y.get() + event.changeY);
    })
    .onEnd(springBack);

  useEffect(() => {
    if (!isReady) springBack();
  }, [isReady]);

  const turnWheel = (left: number, top: number) => {
    touchAt(left, top);
    hold();
  };
  useWheelZoom(box, { isReady, onStart: turnWheel, onZoom: zoom, onEnd: springBack });

  const near = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));

  return (
    <GestureDetector gesture={Gesture.Race(pinch, drag, doubleTap)}>
      <Animated.View ref={box} style={{ width, height }}>
        <Animated.View style={[styles.content, near]}>{children}</Animated.View>
      </Animated.View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({ content: { flex: 1 } });
