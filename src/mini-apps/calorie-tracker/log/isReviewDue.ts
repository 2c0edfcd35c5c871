import { reportError } from '@/platform/errorReports/reportError';
import { keyValueStore } from '@/platform/storage/keyValueStore';

const KEY = 'calorie_tracker_analysis_count';

/** Counts a photo that was recognised. People are asked what they think of the app after their second. */
export const isReviewDue = async () => {
  try {
    const count = Number.parseInt((await keyValueStore.getItem(KEY)) || '0', 10) + 1;
    await keyValueStore.setItem(KEY, String(count));
    return count === 2;
  } catch (error) {
    reportError(error, { unless: 'QuotaExceededError' });
    return false;
  }
};
