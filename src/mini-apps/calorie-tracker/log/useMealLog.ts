import { useState } from 'react';
import { uploadOnce } from '@/api/client/uploadOnce';
import { isTold } from '@/api/client/writeOnce';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/Place';
import { reportError } from '@/platform/errorReports/reportError';
import { lendUntil } from '@/platform/files/lendFile';
import { storedRecord } from '@/platform/storage/storedRecord';
import { countAmounts } from '../amounts';
import { calorieClient, type Recognition } from '../api/calorieClient';
import { createMeal } from '../api/meals';
import { NAMELESS } from '../mealName';
import { amountsOf, newMeal } from './newMeal';
import { photoFile, uploadFile } from './photoFile';

export type LogStep = 'tips' | 'camera' | 'loading' | 'preview' | 'refine' | 'failed';

const REVIEW_AFTER = 650;

/** How many photos were recognised on this phone. */
const recognised = storedRecord('calorie_tracker_analysis_count', 0);

/** People are asked what they think of the app after their second. */
const isReviewDue = async () => {
  const count = (await recognised.read()) + 1;
  return (await recognised.write(count)) && count === 2;
};

/** The meal is one of the moment at which it was first saved. */
const storePhoto = uploadOnce(async (userId, photo) => {
  const storedAt = new Date();
  const file = uploadFile(photo, userId, storedAt);
  const { imageName = '', thumbnailName = '' } = await calorieClient.post('/calorieTrackerImageUpload', { file });
  return { storedAt, imageName, thumbnailName };
});

type Props = { userId: string; askForReview: () => void };

/** One meal, from the tips for its photo to the list of meals. */
export const useMealLog = ({ userId, askForReview }: Props) => {
  const { lang } = useI18n();
  const [step, setStep] = useState<LogStep>('tips');
  const [photo, setPhoto] = useState<string>();
  const [found, setFound] = useState<Recognition>();
  const [comments, setComments] = useState('');
  const { run, isBusy: isSaving } = useOneAtATime();
  const visit = useVisit();

  const fail = () => visit.goOn(() => setStep('failed'));

  /** Whether the photo was recognised. */
  const analyse = async (uri: string, description: string) => {
    setStep('loading');
    const form = { image: photoFile(uri, new Date()), description, language: lang };
    const { signal } = visit;
    const answer = await calorieClient.post('/calorieTrackerProxy', form, { signal }).catch(reportError);
    if (!answer) {
      fail();
      return false;
    }
    captureAnalyticsEvent('calorie_tracker_add_meal_meal_analyzed_successfully', {
      ...countAmounts(amountsOf(answer)),
      meal_name_th: answer.thaiName || NAMELESS,
      meal_name_en: answer.englishName || NAMELESS,
    });
    setFound(answer);
    setComments(description);
    setStep('preview');
    return true;
  };

  const takePhoto = async ({ uri }: { uri: string }) => {
    lendUntil(visit.signal, uri);
    visit.check();
    setPhoto(uri);
    if (!(await analyse(uri, '')) || !(await isReviewDue())) return;
    setTimeout(() => visit.goOn(askForReview), REVIEW_AFTER);
  };

  const refine = async (description: string) => {
    captureAnalyticsEvent('calorie_tracker_add_meal_update_details_update_button_click');
    if (photo) await analyse(photo, description);
  };

  const save = () =>
    run(async () => {
      if (!photo || !found) return;
      try {
        const { storedAt, ...pictures } = await storePhoto(userId, photo);
        const meal = newMeal(found, { ...pictures, comments, userId }, storedAt);
        await createMeal(meal);
        const { calories, carbs, fats, protein, sugar, name: meal_name } = meal;
        captureAnalyticsEvent('calorie_tracker_add_meal_added_to_log', {
          calories,
          carbs,
          fats,
          meal_name,
          protein,
          sugar,
        });
        visit.close();
      } catch (error) {
        reportError(error);
        if (!isTold(error)) fail();
      }
    });

  return { step, setStep, photo, found, isSaving, takePhoto, refine, save };
};
