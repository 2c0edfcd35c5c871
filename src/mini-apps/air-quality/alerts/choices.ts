import { randomUUID } from 'expo-crypto';
import { getAuthSession } from '@/api/session/authSession';
import { getDeviceSession } from '@/api/session/deviceSession';
import { onUserChange } from '@/api/session/sessionLifecycle';
import { reportError } from '@/platform/errorReports/reportError';
import { storedRecord } from '@/platform/storage/storedRecord';
import type { ChannelSettings, NotificationSettings } from '../api/airQualityApiClient';

export type ContactChannel = 'sms' | 'email';

/** A number or an address that alerts go to. */
export type Contact = { isOn: boolean; to: string | null; isVerified: boolean };

/** What a person wants to be told, and how. */
export type AlertChoices = {
  /** The id under which the service sends the alerts: still the phone's if they were set up before the sign-in. */
  userId: string;
  notifications: NotificationSettings;
  isPushOn: boolean;
} & Record<ContactChannel, Contact>;

/** An empty `owner` means that they belong to the `userId`. */
type StoredChoices = { userId: string; owner: string; notifications: NotificationSettings; channels: ChannelSettings };

const NOTHING: StoredChoices = {
  userId: '',
  owner: '',
  notifications: {
    dailyUpdates: false,
    dailyUpdateTime: '09:00',
    aqiWorsening: false,
    aqiWorseningThreshold: 200,
    aqiImprovement: false,
    aqiImprovementThreshold: 100,
  },
  channels: {
    pushNotifications: false,
    smsReminders: false,
    smsNumber: null,
    smsVerified: false,
    emailReminders: false,
    emailAddress: null,
    emailVerified: false,
  },
};

/** The latest choices, and those of others on this phone: the service goes on sending after a sign-out. */
const stored = storedRecord('@air_quality_settings', { ...NOTHING, others: [] as StoredChoices[] });

const readAll = async () => {
  const { others, ...last } = await stored.read();
  return [last, ...others].filter(({ userId }) => userId).map((one) => ({ ...one, owner: one.owner || one.userId }));
};

export const channelsOf = ({
  isPushOn,
  sms,
  email,
}: Omit<AlertChoices, 'userId' | 'notifications'>): ChannelSettings => ({
  pushNotifications: isPushOn,
  smsReminders: sms.isOn,
  smsNumber: sms.to,
  smsVerified: sms.isVerified,
  emailReminders: email.isOn,
  emailAddress: email.to,
  emailVerified: email.isVerified,
});

const saveAll = ([last = NOTHING, ...others]: StoredChoices[]) => stored.write({ ...last, others });

/** Gives back whether the phone had room for them. */
export const saveChoices = async (owner: string, choices: AlertChoices) => {
  const { userId, notifications } = choices;
  const others = (await readAll()).filter((one) => one.userId !== userId);
  return saveAll([{ userId, owner, notifications, channels: channelsOf(choices) }, ...others]);
};

/**
 * A person's own choices, never another's. What a guest has chosen becomes the member's when they sign in, also if they
 * had chosen something before: nothing of it stays for the next guest.
 */
export const claimChoices = async (owner: string): Promise<AlertChoices> => {
  const all = await readAll();
  const isGuests = (one: StoredChoices) => one.owner === getDeviceSession().id;
  const chosen = all.find((one) => one.owner === owner || isGuests(one));
  const { notifications, channels } = chosen ?? NOTHING;
  // Somebody who signed in later may still get their alerts under the phone's id: another guest needs a new one.
  const isTaken = all.some(({ userId }) => userId === owner);
  const choices = {
    userId: chosen?.userId ?? (isTaken ? randomUUID() : owner),
    notifications,
    isPushOn: channels.pushNotifications,
    sms: { isOn: channels.smsReminders, to: channels.smsNumber, isVerified: channels.smsVerified },
    email: { isOn: channels.emailReminders, to: channels.emailAddress, isVerified: channels.emailVerified },
  };
  if (all.some(isGuests)) await saveAll(all.map((one) => (isGuests(one) ? { ...one, owner } : one)));
  return choices;
};

/** Called at the app's start. A guest's choices must be the member's before that one signs out again. */
export const moveGuestAlertsOnSignIn = () =>
  onUserChange(() => {
    const { id } = getAuthSession();
    if (id) claimChoices(id).catch(reportError);
  });

export const wantsAlerts = ({ notifications }: AlertChoices) =>
  notifications.dailyUpdates || notifications.aqiWorsening || notifications.aqiImprovement;
