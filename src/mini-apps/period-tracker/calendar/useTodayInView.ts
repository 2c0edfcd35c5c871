import { useEffect, useLayoutEffect, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { type DayRecord, monthAfter, toDayRecord } from '@/elements/calendar/month';
import type { ScrollView } from '@/elements/ScrollView';
import { weekScrollOffset } from './weekScrollOffset';

/** The months are laid out one right after the other. */
const LAYOUT_DELAY_MS = 50;

/** Scrolls to today's week when the calendar opens, and whenever that is asked for. */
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

  // Before the first month is placed.
  useLayoutEffect(() => {
    isWanted.current = visible;
  }, [visible]);
  useEffect(() => () => clearTimeout(timer.current), [visible]);

  return {
    scrollView,
    /** At once, or as soon as today's month has its place. */
    scrollToToday: () => {
      if (monthTop() === undefined) isWanted.current = true;
      else scroll();
    },
    /** Other months come. */
    forgetPlaces: () => monthTops.current.clear(),
    placeMonth: ({ dateString }: DayRecord, top: number) => {
      monthTops.current.set(dateString, top);
      if (!isWanted.current) return;
      clearTimeout(timer.current);
      timer.current = setTimeout(scroll, LAYOUT_DELAY_MS);
    },
  };
};
