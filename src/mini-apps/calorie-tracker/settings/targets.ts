import { useQuery } from '@tanstack/react-query';
import { queryClient } from '@/api/queryClient';
import { ExpectedError } from '@/platform/errorReports/reportError';
import { isRecord } from '@/platform/json/isRecord';
import { storedRecord } from '@/platform/storage/storedRecord';
import type { Amounts } from '../amounts';
import { calorieTrackerApiClient } from '../api/calorieTrackerApiClient';
import type { profileFigures } from './profile';

const KEY = 'calorie_tracker_macros';

/** Any of them may be missing: then there is no target. */
const record = storedRecord<Amounts>(KEY, {});

/** What the person should eat in a day, as it was calculated last. */
export const useTargets = () => useQuery({ queryKey: [KEY], queryFn: record.read });

let newest = 0;

/** Of two calculations the one that was asked for later counts, whichever answers last. */
export const calculateTargets = async (userId: string, figures: ReturnType<typeof profileFigures>) => {
  newest += 1;
  const turn = newest;
  const targets = await calorieTrackerApiClient.post('/calorieTrackerCalculateMacros', { userId, ...figures });
  if (!isRecord(targets)) throw new ExpectedError('No targets came');
  if (turn !== newest) return;
  await record.write(targets);
  queryClient.invalidateQueries({ queryKey: ['calorie_tracker_daily_totals'] });
  queryClient.invalidateQueries({ queryKey: [KEY] });
};
