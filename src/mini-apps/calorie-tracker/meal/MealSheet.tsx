import { useEffect, useEffectEvent } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { shortEnough } from '@/elements/inputs/createObtainInformationSchema';
import { rulesResolver } from '@/elements/inputs/rulesResolver';
import { Loader } from '@/elements/Loader';
import { Modal } from '@/elements/Modal';
import { eachOpening } from '@/elements/visit/eachOpening';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { useMeal } from '../api/meals';
import type { Note } from '../NoteField';
import { MealEditor } from './MealEditor';
import { reportedMeal } from './reportedMeal';

type Props = { userId: string; mealId?: string; visible: boolean; onClose: () => void };

const Meal = ({ userId, mealId = '', visible, onClose }: Props) => {
  const { i18n } = useI18n();
  const { data: known, isFetchedAfterMount, isError, refetch } = useMeal(userId, mealId);
  // What an earlier look has left behind may be older than the last edit.
  const data = isFetchedAfterMount ? known : undefined;
  // What was written outlives a moment in which another page lies over the window.
  const form = useForm<Note>({
    values: { details: data?.comments ?? '' },
    resetOptions: { keepDirtyValues: true },
    resolver: rulesResolver<Note>({ details: shortEnough(i18n) }),
  });

  const reportView = useEffectEvent(() => {
    if (data) captureAnalyticsEvent('calorie_tracker_meal_details_view', reportedMeal(mealId, data));
  });
  useEffect(() => {
    if (data) reportView();
  }, [data]);

  return (
    <Modal
      visible={visible}
      headerContainerStyles={styles.close}
      modalControls={{ modalOptionsContainerStyle: styles.sheet }}
      onRequestClose={onClose}
    >
      <WhenLoaded query={{ data, isError, refetch }} loader={<Loader size="large" style={styles.loader} />}>
        {(meal) => <MealEditor userId={userId} mealId={mealId} meal={meal} form={form} />}
      </WhenLoaded>
    </Modal>
  );
};

/** A meal that was logged. */
export const MealSheet = eachOpening(Meal);

const styles = StyleSheet.create({
  sheet: { height: '90%' },
  close: { justifyContent: 'flex-end' },
  loader: { flex: 1 },
});
