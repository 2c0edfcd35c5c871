import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import {
  cancelAnimation,
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const EASE = Easing.inOut(Easing.ease);
const TITLE_SCALE = 22 / 18;

/** Progress at the end of each stage: the title is visible in the middle, has moved to its place, the content is visible. */
const STAGES = [0, 0.3, 0.7, 1];

/**
 * A staged opening: the title appears large in the middle of the sheet, the description rises below it, both move up to
 * the header, then the content fades in.
 */
export const useModalIntro = (isActive: boolean, visible: boolean) => {
  const [isDone, setDone] = useState(!isActive);
  const progress = useSharedValue(isActive ? 0 : 1);
  const revealed = useSharedValue(0);
  const descriptionHeight = useSharedValue(0);
  const sheetHeight = useSharedValue(0);
  const headerTop = useSharedValue(0);
  const headerHeight = useSharedValue(0);

  const finish = () => setDone(true);

  const play = () => {
    revealed.set(withDelay(900, withTiming(descriptionHeight.get(), { duration: 200, easing: EASE })));
    progress.set(
      withSequence(
        withTiming(0.3, { duration: 500, easing: EASE }),
        withDelay(
          1400,
          withTiming(0.7, { duration: 500, easing: EASE }, (isFinished) => {
            if (isFinished) scheduleOnRN(finish);
          }),
        ),
        withDelay(1, withTiming(1, { duration: 300, easing: EASE })),
      ),
    );
  };

  useEffect(() => {
    if (!isActive) {
      progress.set(1);
      setDone(true);
      return;
    }
    progress.set(0);
    revealed.set(0);
    setDone(false);
    if (!visible) return;
    const start = setTimeout(play, 400);
    return () => {
      clearTimeout(start);
      cancelAnimation(progress);
      cancelAnimation(revealed);
    };
  }, [isActive, visible]);

  const header = useAnimatedStyle(() => {
    const middle = sheetHeight.get() / 2 - headerTop.get() - headerHeight.get() / 2;
    const shift = sheetHeight.get() && headerHeight.get() ? Math.max(0, middle) : 0;
    return {
      opacity: interpolate(progress.get(), STAGES, [0, 1, 1, 1]),
      transform: [{ translateY: interpolate(progress.get(), STAGES, [shift, shift, 0, 0]) }],
    };
  });
  const title = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(progress.get(), STAGES, [TITLE_SCALE, TITLE_SCALE, 1, 1]) }],
  }));
  const content = useAnimatedStyle(() => ({ opacity: interpolate(progress.get(), STAGES, [0, 0, 0, 1]) }));
  const descriptionWindow = useAnimatedStyle(() => ({ height: revealed.get() }));
  const description = useAnimatedStyle(() => ({
    transform: [{ translateY: descriptionHeight.get() - revealed.get() }],
  }));

  return {
    isDone,
    styles: { header, title, content, descriptionWindow, description },
    measureSheet: ({ nativeEvent }: LayoutChangeEvent) => sheetHeight.set(nativeEvent.layout.height),
    measureHeader: ({ nativeEvent }: LayoutChangeEvent) => {
      headerTop.set(nativeEvent.layout.y);
      headerHeight.set(nativeEvent.layout.height);
    },
    measureDescription: ({ nativeEvent }: LayoutChangeEvent) => descriptionHeight.set(nativeEvent.layout.height),
  };
};

export type ModalIntro = ReturnType<typeof useModalIntro>;
