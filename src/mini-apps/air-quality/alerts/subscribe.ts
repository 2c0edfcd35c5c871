import { country } from '@/base/country';
import { i18n } from '@/base/texts/i18n';
import { accepted } from '@/health/accepted';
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
import { savePlayerId } from './usePushChannel';

const send = async ({ userId, notifications, ...choices }: AlertChoices, location: AlertPlace | undefined) => {
  const settings = { notifications, channels: channelsOf(choices), location };
  const wish = { userId, settings, language: i18n.locale };
  const saved = accepted(airClient.post('/airQualityNotificationScheduler/save-settings', wish));
  return (await saved.catch(reportError)) !== undefined;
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

type SaveOutcome = 'left' | 'not_kept' | 'only_here' | 'saved';

/** Only what both the phone and the service have counts as saved. */
const save = async (owner: string, choices: AlertChoices, onGuess?: (name: string) => void) => {
  const place = wantsAlerts(choices) ? await findPlace(onGuess) : undefined;
  const end = (outcome: SaveOutcome) => ({ outcome, place });
  // They may have signed out while the place was read.
  if (!isHealthUser(owner)) return end('left');
  const isKept = await keepChoices(owner, choices);
  const isSent = await send(choices, place);
  await sendRest(choices, place);
  if (!isHealthUser(owner)) return end('left');
  if (!isKept) return end('not_kept');
  return end(isSent ? 'saved' : 'only_here');
};

let saving: Promise<unknown> | undefined;

/**
 * Keeps what was chosen and has the service send alerts for it. `onGuess` hears which town is taken when nobody knows
 * where the phone is.
 */
export const subscribe = (...wish: Parameters<typeof save>) => {
  const saved = save(...wish);
  saving = saved;
  return saved;
};

type Confirmed = Contact & { userId: string; channel: ContactChannel; isUnseen: boolean };

/**
 * A contact that is confirmed only after the settings were saved gets no alerts until they are saved again with it.
 * Whoever is still changing the settings (`isUnseen` is false) saves them themselves.
 */
export const addContact = async (owner: string, { userId, channel, isUnseen, ...contact }: Confirmed) => {
  await saving?.catch(reportError);
  const saved = await readChoices(owner);
  if (!isUnseen && saved[channel].to !== contact.to) return true;
  const { outcome } = await subscribe(owner, { ...saved, userId, [channel]: contact });
  return outcome !== 'only_here';
};
