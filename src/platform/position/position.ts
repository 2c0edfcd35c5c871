import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location';
import { ExpectedError } from '../errorReports/reportError';
import { within } from '../waiting/within';
import type { Position, PositionOptions } from './types';

const readPosition = async ({ timeoutMs, maximumAgeMs }: PositionOptions): Promise<Position> => {
  const known = await getLastKnownPositionAsync({ maxAge: maximumAgeMs });
  const { coords } =
    known ??
    (await within(
      timeoutMs,
      getCurrentPositionAsync({ accuracy: Accuracy.Balanced, mayShowUserSettingsDialog: false }),
    ));
  return { latitude: coords.latitude, longitude: coords.longitude };
};

/** Asks for no permission; without one, without a fix or without an answer in time it rejects. */
export const getPosition = (options: PositionOptions): Promise<Position> =>
  readPosition(options).catch((cause) => {
    throw new ExpectedError('No position', { cause });
  });
