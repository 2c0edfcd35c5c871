import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type Animated from 'react-native-reanimated';
import { scrollTo, useAnimatedReaction, useAnimatedRef, useSharedValue, withTiming } from 'react-native-reanimated';
import type { ScrollView } from '@/elements/ScrollView';
import { sectionAt, startsOf } from './sectionAt';

export type SectionTab = { key: string; label: string };

/** Space above a section after a press on its tab. */
const ABOVE = 10;
/** Space to the left of the active tab, in addition to the row's padding. */
const BESIDE = 34;

const SCROLL_MS = 300;
/** For this time after a press on a tab, scrolling doesn't change the active tab. */
const LOCK_MS = 350;

/**
 * Links the tabs to the sections of a long page. A press on a tab scrolls to its section, and scrolling by hand activates the tab
 * of the section in view. Lengths are stored instead of positions, as browsers don't call `onLayout` for an element that only
 * moved.
 */
export const useTabScrolling = (tabs: SectionTab[], missing: ReadonlySet<string>) => {
  const keys = tabs.map(({ key }) => key);
  const [activeTab, setActiveTab] = useState(keys[0] ?? '');
  const current = useRef(activeTab);
  const scrollViewRef = useAnimatedRef<Animated.ScrollView>();
  const tabScrollViewRef = useRef<ScrollView>(null);
  const sectionLengths = useRef(new Map<string, number>());
  const tabLengths = useRef(new Map<string, number>());
  const offset = useRef(0);
  /** The scroll offset that the last press on a tab leads to. */
  const way = useRef<{ end: number; lockedUntil: number }>(undefined);

  // Animated here, as a browser's own smooth scrolling takes longer for longer distances.
  const target = useSharedValue(-1);
  useAnimatedReaction(
    () => target.get(),
    (y) => {
      if (y >= 0) scrollTo(scrollViewRef, 0, y, false);
    },
  );

  const activateTab = (key: string) => {
    current.current = key;
    setActiveTab(key);
    const left = startsOf(keys, tabLengths.current, new Set()).get(key);
    if (left !== undefined) tabScrollViewRef.current?.scrollTo({ x: Math.max(0, left - BESIDE), animated: true });
  };

  /**
   * Whether the page is still scrolling to a pressed tab's section. Busy phones report this scrolling late, so even after
   * `LOCK_MS` only a movement away from the target counts as the user's.
   */
  const isOnWay = (before: number, { contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    if (!way.current) return false;
    const end = Math.min(way.current.end, contentSize.height - layoutMeasurement.height);
    return performance.now() < way.current.lockedUntil || Math.abs(end - contentOffset.y) <= Math.abs(end - before);
  };

  return {
    activeTab,
    scrollViewRef,
    tabScrollViewRef,
    scrollToSection: (key: string) => {
      activateTab(key);
      const top = startsOf(keys, sectionLengths.current, missing).get(key);
      if (top === undefined) return;
      const end = Math.max(0, top - ABOVE);
      way.current = { end, lockedUntil: performance.now() + LOCK_MS };
      target.set(offset.current);
      target.set(withTiming(end, { duration: SCROLL_MS }));
    },
    handleScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const before = offset.current;
      offset.current = nativeEvent.contentOffset.y;
      if (isOnWay(before, nativeEvent)) return;
      way.current = undefined;
      const starts = startsOf(keys, sectionLengths.current, missing);
      const key = sectionAt(keys, starts, offset.current, current.current);
      if (key !== current.current) activateTab(key);
    },
    handleTabLayout: (key: string, width: number) => {
      tabLengths.current.set(key, width);
    },
    handleSectionLayout: (key: string, height: number) => {
      sectionLengths.current.set(key, height);
    },
  };
};
