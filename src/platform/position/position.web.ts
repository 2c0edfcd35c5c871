import { ExpectedError } from '../errorReports/reportError';
import type { Position, PositionOptions } from './types';

/** Rejects without the permission, or if there is no position in time. */
export const getPosition = ({ timeoutMs, maximumAgeMs }: PositionOptions): Promise<Position> =>
  new Promise((done, fail) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => done({ latitude, longitude }),
      ({ message }) => fail(new ExpectedError(message)),
      { timeout: timeoutMs, maximumAge: maximumAgeMs },
    );
  });
