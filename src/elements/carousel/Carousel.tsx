import { type ReactElement, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type SharedValue, useAnimatedReaction, useSharedValue, withTiming } from 'react-native-reanimated';
import {
  type CarouselPanGesture,
  Carousel as Strip,
  type CarouselRef as StripRef,
} from 'react-native-reanimated-carousel';
import { scheduleOnRN } from 'react-native-worklets';

/** In points per second: a slower finger counts as resting. */
const SLOW = 100;

/** Only horizontal drags move the carousel. Vertical ones scroll the page, also in a browser. */
const takeSidewaysDrags = (gesture: CarouselPanGesture) => {
  gesture.activeOffsetX([-10, 10]);
  gesture.config.touchAction = 'pan-y';
};

export type CarouselRef = { scrollTo: (index: number, options?: { animated?: boolean }) => void };

type Props<Item> = {
  data: Item[];
  renderItem: (item: Item, index: number) => ReactElement;
  width: number;
  height: number;
  defaultIndex?: number;
  autoPlay?: boolean;
  /** Milliseconds between two steps. */
  autoPlayInterval?: number;
  /** The position in items: a whole number at rest, and always less than their number. */
  progress?: SharedValue<number>;
  /** Called when it starts to move, by a finger or by itself. */
  onMove?: () => void;
  /** Called with the item that has come to rest, at first with the initial one. */
  onSettle?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<CarouselRef>;
};

const STEP = { duration: 300 };

/** Shows one item at a time. After the last one comes the first. */
export const Carousel = <Item,>({
  data,
  renderItem,
  width,
  height,
  defaultIndex = 0,
  autoPlay = false,
  autoPlayInterval,
  progress,
  onMove,
  onSettle,
  style,
  ref,
}: Props<Item>) => {
  const strip = useRef<StripRef>(null);
  const travelled = useSharedValue(defaultIndex);
  const offset = useSharedValue(-defaultIndex * width);
  const count = data.length;

  useAnimatedReaction(
    () => travelled.get(),
    (position) => {
      // The library's position keeps growing with every round.
      progress?.set(((position % count) + count) % count);
    },
    [count, progress],
  );

  const settle = useEffectEvent((index: number) => onSettle?.(index % count));
  useEffect(() => settle(defaultIndex), []);

  useImperativeHandle(ref, () => ({
    scrollTo: (index, { animated = true } = {}) => strip.current?.scrollTo({ index, animated }),
  }));

  /** The library doesn't notice a change of its offset. An invisible move by a whole round makes it read its position. */
  const syncPosition = () => strip.current?.next({ count, animated: false });

  const takeDrags = (gesture: CarouselPanGesture) => {
    takeSidewaysDrags(gesture);
    // With a handler of our own, autoplay would not resume after a drag.
    if (autoPlay) return;
    // If the finger rests before it is lifted, the library snaps back, however far the item was dragged.
    gesture.onEnd(({ translationX, velocityX }) => {
      'worklet';
      if (Math.abs(velocityX) > SLOW || Math.abs(translationX) < width / 2) return;
      const nearest = Math.round(offset.get() / width) * width;
      offset.set(
        withTiming(nearest, STEP, (isFinished) => {
          if (isFinished) scheduleOnRN(syncPosition);
        }),
      );
    });
  };

  return (
    <Strip
      ref={strip}
      data={data}
      renderItem={({ item, index }) => renderItem(item, index)}
      defaultIndex={defaultIndex}
      loop={count > 1}
      autoplay={autoPlay && count > 1}
      autoplayInterval={autoPlayInterval}
      scrollEnabled={count > 1}
      itemSize={width}
      animation={{ type: 'timing', ...STEP }}
      progress={travelled}
      scrollOffsetValue={offset}
      onConfigurePanGesture={takeDrags}
      // The item shown and its neighbours.
      renderWindowSize={2}
      onScrollStart={onMove}
      onSnapToItem={(index) => onSettle?.(index % count)}
      style={[{ width, height }, style]}
    />
  );
};
