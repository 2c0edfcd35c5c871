import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { UNKNOWN } from '@/base/numberFormatter';
import { useI18n } from '@/base/texts/useI18n';
import { useToday } from '@/base/time/useToday';
import { AbsoluteLoader } from '@/elements/AbsoluteLoader';
import { FloatingActionButton } from '@/elements/FloatingActionButton';
import { VerticalFlatListLoader } from '@/elements/lists/VerticalFlatListLoader';
import { NotLoaded } from '@/elements/placeholders/NotLoaded';
import { refreshControl } from '@/platform/refresh/refreshControl';
import { sumAmounts } from '../amounts';
import { formatTotalsTitle } from '../days';
import { AddMealSheet } from '../log/AddMealSheet';
import { MealSheet } from '../meal/MealSheet';
import { DayTotals, TOTALS_HEIGHT } from './DayTotals';
import { EmptyFeed } from './EmptyFeed';
import { MealList } from './MealList';
import { RetryRow } from './RetryRow';
import { useMealFeed } from './useMealFeed';
import { useRandomFact } from './useRandomFact';

/** The space above and below the card with the totals. */
const GAP = 16;

export const MealFeed = ({ userId }: { userId: string }) => {
  const { i18n, t } = useI18n('calories');
  const today = useToday();
  const insets = useSafeAreaInsets();
  const [dayInView, setDayInView] = useState<string>();
  const [isAdding, setAdding] = useState(false);
  const [mealId, setMealId] = useState<string>();

  const feed = useMealFeed(userId);
  const { meals, days, step } = feed;
  const isRefreshing = step === 'refreshing';
  const isCovered = step === 'reading' || step === 'placing';
  const fact = useRandomFact(`${feed.isFetching} ${meals.length}`);

  const totalled = days.find(({ day }) => day === dayInView) ?? days.at(-1);
  const totalsBottom = insets.bottom + GAP;
  const hasMeals = meals.length > 0 && step !== 'reading';

  const showList = () => {
    setDayInView(undefined);
    feed.showList();
  };

  const add = () => {
    setAdding(true);
    captureAnalyticsEvent('calorie_tracker_add_meal_button_click');
  };

  return (
    <View style={styles.feed}>
      {feed.isIncomplete && <RetryRow onRetry={feed.retry} />}
      <View style={styles.feed}>
        {days.length > 0 && step !== 'reading' && (
          <MealList
            days={days}
            fact={fact}
            bottom={totalsBottom + TOTALS_HEIGHT}
            refreshControl={refreshControl({ refreshing: isRefreshing, onRefresh: feed.refresh })}
            onPlaced={showList}
            onDayInView={setDayInView}
            onPressMeal={setMealId}
          />
        )}
        {!hasMeals && step === 'shown' && <EmptyFeed bottom={insets.bottom + 50} />}
        {hasMeals && (
          <DayTotals
            title={totalled ? formatTotalsTitle(totalled.day, today, i18n) : UNKNOWN}
            totals={sumAmounts(totalled?.meals.map(({ meal }) => meal) ?? [])}
            bottom={totalsBottom}
          />
        )}
        {isRefreshing && <AbsoluteLoader style={{ bottom: totalsBottom + TOTALS_HEIGHT + GAP }} />}
        {step === 'failed' && <NotLoaded onRetry={feed.retry} />}
        {isCovered && <VerticalFlatListLoader style={styles.cover} />}
        {!isCovered && (
          <FloatingActionButton
            aria-label={t('add_meal')}
            offset={hasMeals ? totalsBottom + TOTALS_HEIGHT + 20 : insets.bottom}
            onPress={add}
          />
        )}
      </View>
      <AddMealSheet userId={userId} visible={isAdding} onClose={() => setAdding(false)} />
      <MealSheet userId={userId} mealId={mealId} visible={mealId !== undefined} onClose={() => setMealId(undefined)} />
    </View>
  );
};

const styles = StyleSheet.create({
  feed: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, zIndex: 10, marginVertical: 0, borderRadius: 0 },
});
