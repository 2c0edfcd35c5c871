import { type ReactElement, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type SharedValue, useAnimatedReaction, useSharedValue, withTiming } from 'react-native-reanimated';
import {
  type CarouselPanGesture,
  Carousel as Strip,
  type CarouselRef as StripRef,
} from 'react-native-reanimated-carousel';
import { scheduleOnRN } from 'react-native-worklets';

/** Points a second below which a finger rests. */
const SLOW = 100;

/** Only a sideways drag is the carousel's: the page under it scrolls on, in a browser too. */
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
  /** Milliseconds of rest between two steps. */
  autoPlayInterval?: number;
  /** Where it stands, in items: whole at rest, and below their number. */
  progress?: SharedValue<number>;
  /** It starts to move, by a finger or by itself. */
  onMove?: () => void;
  /** The item that came to rest, the first one included. */
  onSettle?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<CarouselRef>;
};

const STEP = { duration: 300 };

/** One item at a time, swiped sideways; after the last one comes the first. */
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
      // The strip counts on round after round.
      progress?.set(((position % count) + count) % count);
    },
    [count, progress],
  );

  const settle = useEffectEvent((index: number) => onSettle?.(index % count));
  useEffect(() => settle(defaultIndex), []);

  useImperativeHandle(ref, () => ({
    scrollTo: (index, { animated = true } = {}) => strip.current?.scrollTo({ index, animated }),
  }));

  /** A whole round, which nobody sees, makes the strip notice where it stands. */
  const takeNotice = () => strip.current?.next({ count, animated: false });

  const takeDrags = (gesture: CarouselPanGesture) => {
    takeSidewaysDrags(gesture);
    // Turning by itself, the strip would not begin to do so again.
    if (autoPlay) return;
    // By itself the strip goes back when the finger came to rest before it left, however far it had come.
    gesture.onEnd(({ translationX, velocityX }) => {
      'worklet';
      if (Math.abs(velocityX) > SLOW || Math.abs(translationX) < width / 2) return;
      const nearest = Math.round(offset.get() / width) * width;
      offset.set(
        withTiming(nearest, STEP, (isFinished) => {
          if (isFinished) scheduleOnRN(takeNotice);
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
