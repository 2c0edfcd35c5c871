import { country } from '@/base/country';
import { i18n } from '@/base/texts/i18n';
import { isHealthUser } from '@/mini-app-shared/healthUser';
import { requireSuccess } from '@/mini-app-shared/requireSuccess';
import { reportError } from '@/platform/errorReports/reportError';
import { type AlertPlace, airQualityApiClient } from '../api/airQualityApiClient';
import { fallbackCity } from '../useAirPlace';
import {
  type AlertChoices,
  type Contact,
  type ContactChannel,
  channelsOf,
  readChoices,
  saveChoices,
  wantsAlerts,
} from './choices';
import { findAlertPlace } from './findAlertPlace';
import { saveOneSignalPlayerId } from './usePushChannel';

const sendSettings = async (
  { subscriberId: userId, notifications, ...choices }: AlertChoices,
  location: AlertPlace | undefined,
) => {
  const settings = { notifications, channels: channelsOf(choices), location };
  const body = { userId, settings, language: i18n.locale };
  const saved = requireSuccess(airQualityApiClient.post('/airQualityNotificationScheduler/save-settings', body));
  return (await saved.catch(reportError)) !== undefined;
};

const sendPushIdAndPlace = async (
  { subscriberId: userId, isPushOn }: AlertChoices,
  location: AlertPlace | undefined,
) => {
  if (isPushOn) await saveOneSignalPlayerId(userId, i18n.locale);
  if (!location) return;
  await airQualityApiClient
    .post('/airQualityNotificationScheduler/update-user-location', { userId, location, language: i18n.locale })
    .catch(reportError);
};

const findPlace = async (onGuess?: (name: string) => void) => {
  const place = await findAlertPlace();
  if (place) return place;
  const name = fallbackCity(i18n);
  onGuess?.(name);
  return { lat: country.city.latitude, lon: country.city.longitude, name };
};

export type SaveOutcome = 'user_changed' | 'phone_full' | 'phone_only' | 'saved';

/** Settings only count as saved if both the phone and the service have them. */
const save = async (owner: string, choices: AlertChoices, onGuess?: (name: string) => void) => {
  const place = wantsAlerts(choices) ? await findPlace(onGuess) : undefined;
  const end = (outcome: SaveOutcome) => ({ outcome, place });
  // The user may have signed out while the position was read.
  if (!isHealthUser(owner)) return end('user_changed');
  const isKept = await saveChoices(owner, choices);
  const isSent = await sendSettings(choices, place);
  await sendPushIdAndPlace(choices, place);
  if (!isHealthUser(owner)) return end('user_changed');
  if (!isKept) return end('phone_full');
  return end(isSent ? 'saved' : 'phone_only');
};

let saving: Promise<unknown> | undefined;

/**
 * Saves the alert settings on the phone and at the service. If the phone's position is unknown, `onGuess` gets the name of the
 * city that is used instead.
 */
export const saveAlerts = (...args: Parameters<typeof save>) => {
  const saved = save(...args);
  saving = saved;
  return saved;
};

type Confirmed = Contact & { subscriberId: string; channel: ContactChannel; isWindowOpen: boolean };

/**
 * Saves the settings again with a contact that was confirmed after them: until then it gets no alerts. While the window is open,
 * a contact that was never saved is left to the user's next save: then there is no outcome.
 */
export const addAlertContact = async (
  owner: string,
  { subscriberId, channel, isWindowOpen, ...contact }: Confirmed,
) => {
  await saving?.catch(reportError);
  const saved = await readChoices(owner);
  if (isWindowOpen && saved[channel].to !== contact.to) return undefined;
  const { outcome } = await saveAlerts(owner, { ...saved, subscriberId, [channel]: contact });
  return outcome;
};
