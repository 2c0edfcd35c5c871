import { getDeviceSession } from '@/api/session/deviceSession';
import { storedRecord } from '@/platform/storage/storedRecord';
import type { Channels, Notifications } from '../api/airClient';

export type ContactChannel = 'sms' | 'email';

/** A number or an address that alerts go to. */
export type Contact = { isOn: boolean; to: string | null; isVerified: boolean };

/** What a person wants to be told, and how. */
export type AlertChoices = {
  /** Under which the service sends the alerts. It stays the phone's if somebody has set them up before they signed in. */
  userId: string;
  notifications: Notifications;
  isPushOn: boolean;
} & Record<ContactChannel, Contact>;

/** Without an `owner` they belong to the `userId`. */
type StoredChoices = { userId: string; owner: string; notifications: Notifications; channels: Channels };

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

/** The last that were saved, and those of others: the service goes on sending when somebody signs out. */
const stored = storedRecord('@air_quality_settings', { ...NOTHING, others: [] as StoredChoices[] });

const readAll = async () => {
  const { others, ...last } = await stored.read();
  return [last, ...others];
};

export const channelsOf = ({ isPushOn, sms, email }: AlertChoices): Channels => ({
  pushNotifications: isPushOn,
  smsReminders: sms.isOn,
  smsNumber: sms.to,
  smsVerified: sms.isVerified,
  emailReminders: email.isOn,
  emailAddress: email.to,
  emailVerified: email.isVerified,
});

/** Whether the phone has kept them. */
export const keepChoices = async (owner: string, choices: AlertChoices) => {
  const { userId, notifications } = choices;
  const others = (await readAll()).filter((one) => one.userId && one.userId !== userId);
  return stored.write({ userId, owner, notifications, channels: channelsOf(choices), others });
};

/** Someone else's number is nobody's business. But what a guest has chosen goes with them when they sign in. */
export const readChoices = async (owner: string): Promise<AlertChoices> => {
  const all = await readAll();
  const of = (person?: string) => all.find((one) => (one.owner || one.userId) === person);
  const own = of(owner);
  const { userId, notifications, channels } = own ?? of(getDeviceSession().id) ?? NOTHING;
  const choices = {
    userId: userId || owner,
    notifications,
    isPushOn: channels.pushNotifications,
    sms: { isOn: channels.smsReminders, to: channels.smsNumber, isVerified: channels.smsVerified },
    email: { isOn: channels.emailReminders, to: channels.emailAddress, isVerified: channels.emailVerified },
  };
  if (userId && !own) await keepChoices(owner, choices);
  return choices;
};

export const wantsAlerts = ({ notifications }: AlertChoices) =>
  notifications.dailyUpdates || notifications.aqiWorsening || notifications.aqiImprovement;
