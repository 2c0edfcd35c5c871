import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useIsInFront } from '@/elements/visit/Place';
import { useMeals } from '../api/meals';
import { feedStep } from './feedStep';
import { groupByDay } from './mealDays';

/** The list is laid out by then. */
const PAUSE = 150;

/**
 * All meals, and whether the feed can be seen: it is covered until the newest meal is in view, and again while it is read
 * anew, unless the person asked for that.
 */
export const useMealFeed = (userId: string, showNewest: () => void) => {
  const query = useMeals(userId);
  const isInFront = useIsInFront();
  const [isSettled, setSettled] = useState(false);
  const [isRefreshing, setRefreshing] = useState(false);
  const isCounted = useRef(false);

  const meals = query.data?.pages.flat() ?? [];
  const days = groupByDay(meals);
  const step = feedStep(query);
  const isBusy = step === 'loading' || step === 'next';
  // Laid out once, not with every page.
  const [isRead, setRead] = useState(false);
  if (!isBusy && !isRead) setRead(true);
  if (isBusy && isSettled && !isRefreshing) setSettled(false);

  const readNext = useEffectEvent(() => {
    query.fetchNextPage();
  });
  useEffect(() => {
    if (step === 'next' && !isRefreshing) readNext();
  }, [step, isRefreshing]);

  const settle = useEffectEvent(() => {
    showNewest();
    setSettled(true);
    if (isCounted.current || step === 'failed') return;
    isCounted.current = true;
    captureAnalyticsEvent('calorie_tracker_meal_feed_view');
  });
  // A list can't be moved while another page is in front.
  const canSettle = isInFront && !isBusy && !isSettled;
  useEffect(() => {
    if (!canSettle) return;
    const timer = setTimeout(settle, PAUSE);
    return () => clearTimeout(timer);
  }, [canSettle]);

  /** The feed stays as it is meanwhile. */
  const refresh = async () => {
    if (isRefreshing) return;
    setRefreshing(true);
    let read: Pick<typeof query, 'data' | 'isError'> = await query.refetch();
    while (!read.isError && read.data?.pages.at(-1)?.length) read = await query.fetchNextPage();
    setRefreshing(false);
  };

  const retry = () => (query.isFetchNextPageError ? query.fetchNextPage() : query.refetch());

  return { meals, days, step, isRead, isSettled, isFetching: query.isFetching, isRefreshing, refresh, retry };
};
