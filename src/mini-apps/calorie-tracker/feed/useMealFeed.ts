import { useEffect, useEffectEvent, useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useMeals } from '../api/meals';
import { type FeedStep, feedStep, shouldFetchMore } from './feedStep';
import { groupMealsByDate } from './mealDays';

/** All meals, and how far the feed is with showing them. */
export const useMealFeed = (userId: string) => {
  const query = useMeals(userId);
  const meals = query.data?.pages.flat() ?? [];
  const days = groupMealsByDate(meals);

  const [last, setStep] = useState<FeedStep>('reading');
  const step = feedStep(last, query, days.length > 0);
  if (step !== last) setStep(step);

  const isNextWanted = shouldFetchMore(query);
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
    /** A later page didn't come. */
    isIncomplete: query.isError && !query.isFetching && step !== 'failed',
    /** The list stands at the newest meal. */
    showList: () => setStep('shown'),
    refresh: () => {
      setStep('refreshing');
      query.refetch();
    },
    retry: () => (query.isFetchNextPageError ? query.fetchNextPage() : query.refetch()),
  };
};
