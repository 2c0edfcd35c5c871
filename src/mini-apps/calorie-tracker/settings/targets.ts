import { useQuery } from '@tanstack/react-query';
import { queryClient } from '@/api/queryClient';
import { ExpectedError } from '@/platform/errorReports/reportError';
import { isRecord } from '@/platform/json/isRecord';
import { storedRecord } from '@/platform/storage/storedRecord';
import type { Amounts } from '../amounts';
import { calorieTrackerApiClient } from '../api/calorieTrackerApiClient';
import type { profileFigures } from './profile';

const KEY = 'calorie_tracker_macros';

/** A nutrient without an amount has no target. */
const record = storedRecord<Amounts>(KEY, {});

/** The daily targets that were calculated last. */
export const useTargets = () => useQuery({ queryKey: [KEY], queryFn: record.read });

let newest = 0;

/** Calculates and stores the daily targets. If two calculations overlap, the result of the later request is kept. */
export const calculateTargets = async (userId: string, figures: ReturnType<typeof profileFigures>) => {
  newest += 1;
  const turn = newest;
  const targets = await calorieTrackerApiClient.post('/calorieTrackerCalculateMacros', { userId, ...figures });
  if (!isRecord(targets)) throw new ExpectedError('No targets came');
  if (turn !== newest) return;
  await record.write(targets);
  queryClient.invalidateQueries({ queryKey: [KEY] });
};
