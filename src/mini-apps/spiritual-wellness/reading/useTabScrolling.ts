import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type Animated from 'react-native-reanimated';
import { scrollTo, useAnimatedReaction, useAnimatedRef, useSharedValue, withTiming } from 'react-native-reanimated';
import type { ScrollView } from '@/elements/ScrollView';
import { sectionAt, startsOf } from './sectionAt';

export type SectionTab = { key: string; label: string };

/** What a pressed tab leads to stands so far below the edge; a tab so far from the bar's beginning. */
const ABOVE = 10;
const BESIDE = 50;

const SCROLL_MS = 300;
/** So long after a press the page's scrolling marks no other tab. */
const LOCK_MS = 350;

/**
 * Tabs over a long page: a pressed one scrolls the page to its section, and the page, scrolled by hand, marks the tab of
 * the section that is read. Lengths are kept, not places: a browser doesn't tell when something has only moved.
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
  /** Where the last press takes the page. */
  const way = useRef<{ end: number; lockedUntil: number }>(undefined);

  // The browser's own smooth scrolling takes longer the further it goes.
  const target = useSharedValue(-1);
  useAnimatedReaction(
    () => target.get(),
    (y) => {
      if (y >= 0) scrollTo(scrollViewRef, 0, y, false);
    },
  );

  const mark = (key: string) => {
    current.current = key;
    setActiveTab(key);
    const left = startsOf(keys, tabLengths.current, new Set()).get(key);
    if (left !== undefined) tabScrollViewRef.current?.scrollTo({ x: Math.max(0, left - BESIDE), animated: true });
  };

  /** A busy phone tells late how far it has scrolled by itself; whoever scrolls by hand then leaves that way. */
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
      mark(key);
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
      if (key !== current.current) mark(key);
    },
    handleTabLayout: (key: string, width: number) => {
      tabLengths.current.set(key, width);
    },
    handleSectionLayout: (key: string, height: number) => {
      sectionLengths.current.set(key, height);
    },
  };
};
