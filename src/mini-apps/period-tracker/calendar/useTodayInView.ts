import { useEffect, useLayoutEffect, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { type DayRecord, monthAfter, toDayRecord } from '@/elements/calendar/month';
import type { ScrollView } from '@/elements/ScrollView';
import { weekScrollOffset } from './weekScrollOffset';

/** How long to wait after a month's layout, as those of the other months may follow. */
const LAYOUT_DELAY_MS = 50;

/** Scrolls to today's week when the calendar opens, and when `scrollToToday` is called. */
export const useTodayInView = (visible: boolean) => {
  const { height } = useWindowDimensions();
  const scrollView = useRef<ScrollView>(null);
  const monthTops = useRef(new Map<string, number>());
  const isWanted = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const today = () => toDayRecord(new Date());
  const monthTop = () => monthTops.current.get(monthAfter(today(), 0).dateString);

  const scroll = () => {
    isWanted.current = false;
    scrollView.current?.scrollTo({ y: weekScrollOffset(today(), monthTop(), height), animated: true });
  };

  // In a layout effect, so that it is set before the first `placeMonth`.
  useLayoutEffect(() => {
    isWanted.current = visible;
  }, [visible]);
  useEffect(() => () => clearTimeout(timer.current), [visible]);

  return {
    scrollView,
    /** Scrolls at once, or as soon as the position of the current month is known. */
    scrollToToday: () => {
      if (monthTop() === undefined) isWanted.current = true;
      else scroll();
    },
    /** Call this before other months are shown. */
    forgetPlaces: () => monthTops.current.clear(),
    placeMonth: ({ dateString }: DayRecord, top: number) => {
      monthTops.current.set(dateString, top);
      if (!isWanted.current) return;
      clearTimeout(timer.current);
      timer.current = setTimeout(scroll, LAYOUT_DELAY_MS);
    },
  };
};
