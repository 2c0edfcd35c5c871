import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location';
import { ExpectedError } from '../errorReports/reportError';
import { withTimeout } from '../waiting/withTimeout';
import type { Position, PositionOptions } from './types';

const readPosition = async (maxAge: number): Promise<Position> => {
  const known = await getLastKnownPositionAsync({ maxAge });
  const { coords } =
    known ?? (await getCurrentPositionAsync({ accuracy: Accuracy.Balanced, mayShowUserSettingsDialog: false }));
  return { latitude: coords.latitude, longitude: coords.longitude };
};

/** Asks for no permission; without one, without a fix or without an answer in time it rejects. */
export const getPosition = ({ timeoutMs, maximumAgeMs }: PositionOptions): Promise<Position> =>
  withTimeout(timeoutMs, readPosition(maximumAgeMs)).catch((cause) => {
    throw new ExpectedError('No position', { cause });
  });
