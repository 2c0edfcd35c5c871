import { useEffect, useLayoutEffect, useRef } from 'react';
import { type ScrollView, useWindowDimensions } from 'react-native';
import { type DayRecord, monthAfter, today } from '@/elements/calendar/month';
import { scrollToWeekOf } from './todayPlace';

/** The months are laid out one right after the other. */
const ALL_PLACED = 50;

/** Scrolls to today's week when the calendar opens, and whenever that is asked for. */
export const useTodayInView = (visible: boolean) => {
  const { height } = useWindowDimensions();
  const scrollView = useRef<ScrollView>(null);
  const monthTops = useRef(new Map<string, number>());
  const isWanted = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const scrollToToday = () => {
    isWanted.current = false;
    const now = today();
    const monthTop = monthTops.current.get(monthAfter(now, 0).dateString);
    scrollView.current?.scrollTo({ y: scrollToWeekOf(now, monthTop, height), animated: true });
  };

  // Before the first month is placed.
  useLayoutEffect(() => {
    isWanted.current = visible;
  }, [visible]);
  useEffect(() => () => clearTimeout(timer.current), [visible]);

  return {
    scrollView,
    scrollToToday,
    /** Other months come: today's has no place yet. */
    scrollOncePlaced: () => {
      monthTops.current.clear();
      isWanted.current = true;
    },
    placeMonth: ({ dateString }: DayRecord, top: number) => {
      monthTops.current.set(dateString, top);
      if (!isWanted.current) return;
      clearTimeout(timer.current);
      timer.current = setTimeout(scrollToToday, ALL_PLACED);
    },
  };
};
