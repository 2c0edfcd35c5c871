import { useRef } from 'react';
import type { View } from 'react-native';
import type Animated from 'react-native-reanimated';
import { useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HEADER_NAVIGATION_MIN_HEIGHT } from '@/elements/HeaderNavigation';

/** The scrolling of a long page under a floating header. `showList` scrolls its list up to the header. */
export const usePageScroll = () => {
  const { top } = useSafeAreaInsets();
  const page = useAnimatedRef<Animated.ScrollView>();
  const offset = useScrollOffset(page);
  const list = useRef<View>(null);
  const headerBottom = top + HEADER_NAVIGATION_MIN_HEIGHT;

  const showList = ({ gap = 0, atLeast = 0 } = {}) =>
    list.current?.measureInWindow((_left, y) => {
      const target = offset.get() + y - headerBottom - gap;
      page.current?.scrollTo({ y: Math.max(atLeast, target), animated: true });
    });

  return { page, offset, list, headerBottom, showList };
};

export type PageScroll = ReturnType<typeof usePageScroll>;
