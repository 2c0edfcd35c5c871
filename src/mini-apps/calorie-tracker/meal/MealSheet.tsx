import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { Modal } from '@/elements/windows/Modal';
import { useMeal } from '../api/meals';
import { MealEditor } from './MealEditor';
import { mealProperties } from './mealProperties';

type Props = { userId: string; mealId?: string; visible: boolean; onClose: () => void };

const Meal = ({ userId, mealId = '', visible, onClose }: Props) => {
  const { data: known, isFetchedAfterMount, isError, refetch } = useMeal(userId, mealId);
  // Cached data may be older than the last edit.
  const data = isFetchedAfterMount ? known : undefined;

  const trackView = useEffectEvent(() => {
    if (data) captureAnalyticsEvent('calorie_tracker_meal_details_view', mealProperties(mealId, data));
  });
  useEffect(() => {
    if (data) trackView();
  }, [data]);

  return (
    <Modal
      visible={visible}
      headerContainerStyles={styles.close}
      modalControls={{ modalOptionsContainerStyle: styles.sheet }}
      onRequestClose={onClose}
    >
      <WhenLoaded query={{ data, isError, refetch }}>
        {(meal) => <MealEditor userId={userId} mealId={mealId} meal={meal} />}
      </WhenLoaded>
    </Modal>
  );
};

/** The window with a logged meal. */
export const MealSheet = withWindowVisit(Meal);

const styles = StyleSheet.create({
  sheet: { height: '90%' },
  close: { justifyContent: 'flex-end' },
});
