import { country } from '@/base/country';
import { i18n } from '@/base/texts/i18n';
import { isHealthUser } from '@/health/healthUser';
import { reportError } from '@/platform/errorReports/reportError';
import { type AlertPlace, airClient } from '../api/airClient';
import { fallbackCity } from '../useAirPlace';
import {
  type AlertChoices,
  type Contact,
  type ContactChannel,
  channelsOf,
  keepChoices,
  readChoices,
  wantsAlerts,
} from './choices';
import { readAlertPlace } from './readAlertPlace';
import { saveAlerts } from './saveAlerts';
import { savePlayerId } from './usePushChannel';

const send = async ({ userId, notifications, ...choices }: AlertChoices, location: AlertPlace | undefined) => {
  const settings = { notifications, channels: channelsOf(choices), location };
  const answer = await airClient
    .post('/airQualityNotificationScheduler/save-settings', { userId, settings, language: i18n.locale })
    .catch(reportError);
  return answer?.success === true;
};

const sendRest = async ({ userId, isPushOn }: AlertChoices, location: AlertPlace | undefined) => {
  if (isPushOn) await savePlayerId(userId, i18n.locale);
  if (!location) return;
  await airClient
    .post('/airQualityNotificationScheduler/update-user-location', { userId, location, language: i18n.locale })
    .catch(reportError);
};

const findPlace = async (onGuess?: (name: string) => void) => {
  const place = await readAlertPlace();
  if (place) return place;
  const name = fallbackCity(i18n);
  onGuess?.(name);
  return { lat: country.city.latitude, lon: country.city.longitude, name };
};

let saving: Promise<unknown> | undefined;

/** Keeps what was chosen and has the service send alerts for it. `onGuess`: nobody knows where the phone is. */
export const subscribe = (owner: string, choices: AlertChoices, onGuess?: (name: string) => void) => {
  const save = saveAlerts({
    readPlace: wantsAlerts(choices) ? () => findPlace(onGuess) : undefined,
    isHere: () => isHealthUser(owner),
    keep: () => keepChoices(owner, choices),
    send: (place) => send(choices, place),
    sendRest: (place) => sendRest(choices, place),
  });
  saving = save;
  return save;
};

type Confirmed = Contact & { userId: string; channel: ContactChannel; isUnseen: boolean };

/**
 * What was saved while the contact still had to be confirmed is saved again with it: it would send nothing. Whoever looks
 * at settings that they haven't saved (`isUnseen` is false) does so themselves.
 */
export const addContact = async (owner: string, { userId, channel, isUnseen, ...contact }: Confirmed) => {
  await saving?.catch(reportError);
  const saved = await readChoices(owner);
  if (!isUnseen && saved[channel].to !== contact.to) return true;
  const { outcome } = await subscribe(owner, { ...saved, userId, [channel]: contact });
  return outcome !== 'only_here';
};
