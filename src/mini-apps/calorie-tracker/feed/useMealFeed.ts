import { useEffect, useEffectEvent, useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useMeals } from '../api/meals';
import { type FeedStep, feedStep, shouldFetchMore } from './feedStep';
import { groupMealsByDate } from './mealDays';

/** Loads all of the user's meals. `step` tells how to show them meanwhile. */
export const useMealFeed = (userId: string) => {
  const query = useMeals(userId);
  const meals = query.data?.pages.flat() ?? [];
  const isNextWanted = shouldFetchMore(query);

  const [last, setStep] = useState<FeedStep>('reading');
  // Grouping thousands of meals after every page would be slow, and the list is hidden until all are loaded.
  const isReading = last === 'reading' && (query.isFetching || isNextWanted);
  const days = isReading ? [] : groupMealsByDate(meals);
  const step = feedStep(last, query, days.length > 0);
  if (step !== last) setStep(step);

  const readNext = useEffectEvent(() => {
    query.fetchNextPage();
  });
  useEffect(() => {
    if (isNextWanted) readNext();
  }, [isNextWanted]);

  const [wasSeen, setSeen] = useState(false);
  if (step === 'shown' && !wasSeen) setSeen(true);
  useEffect(() => {
    if (wasSeen) captureAnalyticsEvent('calorie_tracker_meal_feed_view');
  }, [wasSeen]);

  return {
    meals,
    days,
    step,
    isFetching: query.isFetching,
    /** A request failed, but some meals are there. */
    isIncomplete: query.isError && !query.isFetching && step !== 'failed',
    /** Call this when the list has scrolled to the newest meal. */
    showList: () => setStep('shown'),
    refresh: () => {
      setStep('refreshing');
      query.refetch();
    },
    retry: () => (query.isFetchNextPageError ? query.fetchNextPage() : query.refetch()),
  };
};
