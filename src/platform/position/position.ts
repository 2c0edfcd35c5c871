/*
 * Finds the phone's position, preferring one that is already known and recent enough over a new
 * reading. One time limit covers both steps, and a failure of either reaches the caller as an
 * `ExpectedError` that keeps the first error as its cause.
 */
import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location';
import { ExpectedError } from '../errorReports/reportError';
import { withTimeout } from '../waiting/withTimeout';
import type { Position, PositionOptions } from './types';

const readPosition = async (maxAge: number): Promise<Position> => {
  // Null if no known position is within `maxAge`; only then is the slower new reading made.
  const known = await getLastKnownPositionAsync({ maxAge });
  const { coords } =
    known ?? (await getCurrentPositionAsync({ accuracy: Accuracy.Balanced, mayShowUserSettingsDialog: false }));
  return { latitude: coords.latitude, longitude: coords.longitude };
};

/** Doesn't ask for the permission. Rejects without it, or if there is no position in time. */
export const getPosition = ({ timeoutMs, maximumAgeMs }: PositionOptions): Promise<Position> =>
  withTimeout(timeoutMs, readPosition(maximumAgeMs)).catch((cause) => {
    throw new ExpectedError('No position', { cause });
  });
