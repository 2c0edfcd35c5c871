import { FormProvider, useWatch } from 'react-hook-form';
import { Pressable, StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { FormFieldError } from '@/elements/inputs/FormFieldError';
import { maxLength, rulesResolver } from '@/elements/inputs/rulesResolver';
import { useSubmit } from '@/elements/inputs/useSubmit';
import { useVisitForm } from '@/elements/inputs/useVisitForm';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useShowError } from '@/elements/useShowError';
import { useVisitState } from '@/elements/visit/useVisitState';
import { useBlockClosing, useVisit } from '@/elements/visit/VisitProvider';
import { Modal } from '@/elements/windows/Modal';
import { showAlert } from '@/platform/alerts/showAlert';
import type { StoredMeal } from '../api/calorieTrackerApiClient';
import { deleteMeal, saveComments, useMealPicture } from '../api/meals';
import { MealSummary } from '../MealSummary';
import { mealName } from '../mealName';
import { type Note, NoteField } from '../NoteField';
import { mealProperties } from './mealProperties';

type Props = { userId: string; mealId: string; meal: StoredMeal };

/** A logged meal. The user can edit its comments, or delete it. */
export const MealEditor = ({ userId, mealId, meal }: Props) => {
  const { i18n, t } = useI18n('calories');
  const picture = useMealPicture(meal.imageName || meal.thumbnailName);
  const [isWriting, setWriting] = useVisitState('writing', false);
  const deletion = useOneAtATime();
  // If the meal is loaded again, comments that the user is editing stay as they are.
  const form = useVisitForm<Note>({
    values: { details: meal.comments ?? '' },
    resetOptions: { keepDirtyValues: true },
    resolver: rulesResolver<Note>({ details: maxLength(i18n) }),
  });
  const { isDirty, isSubmitting, errors } = form.formState;
  const comments = useWatch({ control: form.control, name: 'details' });
  const isBusy = isSubmitting || deletion.isBusy;
  const visit = useVisit();
  const showError = useShowError();
  useBlockClosing(isBusy);
  const name = mealName(meal, i18n);

  const save = useSubmit(form, async ({ details }) => {
    await saveComments(userId, mealId, details);
    captureAnalyticsEvent('calorie_tracker_meal_details_edits_saved', {
      meal_id: mealId,
      had_comments: details !== '',
      comments_length: details.length,
    });
    visit.close();
  });

  const remove = async () => {
    try {
      await deleteMeal(userId, mealId);
      captureAnalyticsEvent('calorie_tracker_meal_details_deleted', mealProperties(mealId, meal));
      visit.close();
    } catch (error) {
      showError(error, i18n.t('texts.oops'), i18n.t('texts.something_went_wrong'));
    }
  };
  const askToRemove = () =>
    showAlert(t('confirm_delete'), t('confirm_delete_message'), [
      { text: i18n.t('buttons.yes'), style: 'destructive', onPress: () => deletion.run(remove) },
      { text: i18n.t('buttons.no'), style: 'cancel' },
    ]);

  return (
    <FormProvider {...form}>
      <ScrollView contentContainerStyle={styles.content}>
        <MealSummary image={picture.data?.imageUrl} name={name} amounts={meal} />
        <Pressable role="button" disabled={isBusy} style={styles.comments} onPress={() => setWriting(true)}>
          <Text
            text={comments || t('add_comments')}
            size="lg"
            weight="medium"
            variant={comments ? 'primary' : 'secondary'}
            numberOfLines={4}
          />
        </Pressable>
        <FormFieldError error={errors.details} style={styles.error} />
      </ScrollView>
      <View style={styles.buttons}>
        <Button
          text={t('delete')}
          variant="light_gray"
          size="lg"
          disabled={isBusy}
          loading={deletion.isBusy}
          style={styles.button}
          onPress={askToRemove}
        />
        <Button
          text={t('save_edits')}
          size="lg"
          disabled={isBusy}
          loading={isSubmitting}
          style={styles.button}
          onPress={() => (isDirty ? save() : visit.close())}
        />
      </View>
      <Modal visible={isWriting} title="" onRequestClose={() => setWriting(false)}>
        <ScrollView contentContainerStyle={styles.writing}>
          <Text text={name} size="lg" weight="bold" textAlign="center" />
          <NoteField placeholder={t('add_comments')} disabled={isSubmitting} />
          <Button text={t('update')} size="lg" onPress={() => setWriting(false)} />
        </ScrollView>
      </Modal>
    </FormProvider>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  comments: {
    flexGrow: 1,
    minHeight: 96,
    margin: 16,
    marginBottom: 4,
    padding: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.borderDefault,
  },
  error: { marginTop: 4, marginHorizontal: 16 },
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 16 },
  button: { flex: 1 },
  writing: { gap: 16, padding: 16 },
});
