import { useState } from 'react';
import { uploadOnce } from '@/api/client/uploadOnce';
import { isAlreadyExplained } from '@/api/client/writeOnce';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import { reportError } from '@/platform/errorReports/reportError';
import { deleteOnAbort } from '@/platform/files/withTempFile';
import { storedRecord } from '@/platform/storage/storedRecord';
import { fillMissingAmounts } from '../amounts';
import { calorieTrackerApiClient, type Recognition } from '../api/calorieTrackerApiClient';
import { createMeal } from '../api/meals';
import { NAMELESS } from '../mealName';
import { amountsOf, toNewMeal } from './toNewMeal';
import { toPhotoFile, toUploadFile } from './toPhotoFile';

export type LogStep = 'tips' | 'camera' | 'loading' | 'preview' | 'refine' | 'failed';

const REVIEW_DELAY_MS = 650;

/** How many photos were recognised on this phone. */
const recognised = storedRecord('calorie_tracker_analysis_count', 0);

/** Counts a recognised photo. Resolves to `true` after the second one, when the user is asked to review the app. */
const countTowardsReview = async () => {
  const count = (await recognised.read()) + 1;
  return (await recognised.write(count)) && count === 2;
};

/** Also returns the time of the first upload. It is the meal's time: with a new one, a repeated save would be a second meal. */
const uploadPhoto = uploadOnce(async (userId, photo) => {
  const storedAt = new Date();
  const file = toUploadFile(photo, userId, storedAt);
  const { imageName = '', thumbnailName = '' } = await calorieTrackerApiClient.post('/calorieTrackerImageUpload', {
    file,
  });
  return { storedAt, imageName, thumbnailName };
});

type Props = { userId: string; askForReview: () => void };

/** The state of the window in which the user adds a meal. */
export const useMealLog = ({ userId, askForReview }: Props) => {
  const { lang } = useI18n();
  const [step, setStep] = useState<LogStep>('tips');
  const [photo, setPhoto] = useState<string>();
  const [found, setFound] = useState<Recognition>();
  const [analysisCount, setAnalysisCount] = useState(0);
  const [comments, setComments] = useState('');
  const { run, isBusy: isSaving } = useOneAtATime();
  const visit = useVisit();

  const fail = () => visit.runWhenInFront(() => setStep('failed'));

  /** Resolves to whether the photo was recognised. */
  const analyse = async (uri: string, description: string) => {
    setStep('loading');
    const form = { image: toPhotoFile(uri, new Date()), description, language: lang };
    const { signal } = visit;
    const answer = await calorieTrackerApiClient.post('/calorieTrackerProxy', form, { signal }).catch(reportError);
    if (!answer) {
      fail();
      return false;
    }
    captureAnalyticsEvent('calorie_tracker_add_meal_meal_analyzed_successfully', {
      ...fillMissingAmounts(amountsOf(answer)),
      meal_name_th: answer.thaiName || NAMELESS,
      meal_name_en: answer.englishName || NAMELESS,
    });
    setFound(answer);
    setAnalysisCount((count) => count + 1);
    setComments(description);
    setStep('preview');
    return true;
  };

  const takePhoto = async ({ uri }: { uri: string }) => {
    deleteOnAbort(visit.signal, uri);
    visit.throwIfEnded();
    setPhoto(uri);
    if (!(await analyse(uri, '')) || !(await countTowardsReview())) return;
    setTimeout(() => visit.runWhenInFront(askForReview), REVIEW_DELAY_MS);
  };

  const refine = async (description: string) => {
    captureAnalyticsEvent('calorie_tracker_add_meal_update_details_update_button_click');
    if (photo) await analyse(photo, description);
  };

  const save = () =>
    run(async () => {
      if (!photo || !found) return;
      try {
        const { storedAt, ...pictures } = await uploadPhoto(userId, photo);
        const meal = toNewMeal(found, { ...pictures, comments, userId }, storedAt);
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
        if (!isAlreadyExplained(error)) fail();
      }
    });

  return { step, setStep, photo, found, analysisCount, isSaving, takePhoto, refine, save };
};
