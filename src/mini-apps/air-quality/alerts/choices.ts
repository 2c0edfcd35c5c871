import { randomUUID } from 'expo-crypto';
import { getAuthSession } from '@/api/session/authSession';
import { getDeviceSession, readDeviceSession } from '@/api/session/deviceSession';
import { onUserChange } from '@/api/session/sessionLifecycle';
import { reportError } from '@/platform/errorReports/reportError';
import { storedRecord } from '@/platform/storage/storedRecord';
import type { ChannelSettings, NotificationSettings } from '../api/airQualityApiClient';

export type ContactChannel = 'sms' | 'email';

/** A phone number or email address for alerts. */
export type Contact = { isOn: boolean; to: string | null; isVerified: boolean };

/** A user's alert settings. */
export type AlertChoices = {
  /** The id that the service sends the alerts to. It is still the phone's id if the user set them up before signing in. */
  subscriberId: string;
  notifications: NotificationSettings;
  isPushOn: boolean;
} & Record<ContactChannel, Contact>;

/** `owner` is the user who made these choices. If it is empty, that's the `userId`. */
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

/**
 * The last saved choices, and in `others` those of the phone's other users: the service keeps sending alerts after a sign-out.
 */
const stored = storedRecord('@air_quality_settings', { ...NOTHING, others: [] as StoredChoices[] });

const readAll = async () => {
  const { others, ...last } = await stored.read();
  return [last, ...others].filter(({ userId }) => userId).map((one) => ({ ...one, owner: one.owner || one.userId }));
};

export const channelsOf = ({
  isPushOn,
  sms,
  email,
}: Omit<AlertChoices, 'subscriberId' | 'notifications'>): ChannelSettings => ({
  pushNotifications: isPushOn,
  smsReminders: sms.isOn,
  smsNumber: sms.to,
  smsVerified: sms.isVerified,
  emailReminders: email.isOn,
  emailAddress: email.to,
  emailVerified: email.isVerified,
});

const saveAll = ([last = NOTHING, ...others]: StoredChoices[]) => stored.write({ ...last, others });

/** Resolves to `false` if the phone has no storage left. */
export const saveChoices = async (owner: string, choices: AlertChoices) => {
  const { subscriberId: userId, notifications } = choices;
  const others = (await readAll()).filter((one) => one.userId !== userId);
  return saveAll([{ userId, owner, notifications, channels: channelsOf(choices) }, ...others]);
};

const isGuests = ({ owner }: StoredChoices) => owner === getDeviceSession().id;

/** Returns the user's own choices, never another user's. Right after a sign-in, the guest's may still have to be moved. */
export const readChoices = async (owner: string): Promise<AlertChoices> => {
  const all = await readAll();
  const chosen = all.find((one) => one.owner === owner || isGuests(one));
  const { notifications, channels } = chosen ?? NOTHING;
  // A member who set up alerts as a guest still gets them under the phone's id, so the next guest needs a new one.
  const isTaken = all.some(({ userId }) => userId === owner);
  return {
    subscriberId: chosen?.userId ?? (isTaken ? randomUUID() : owner),
    notifications,
    isPushOn: channels.pushNotifications,
    sms: { isOn: channels.smsReminders, to: channels.smsNumber, isVerified: channels.smsVerified },
    email: { isOn: channels.emailReminders, to: channels.emailAddress, isVerified: channels.emailVerified },
  };
};

/** Makes a guest's choices the member's, even if the member had others: nothing is left for the next guest. */
export const moveGuestChoices = async (member: string) => {
  // At the app's start, the phone's id may not have been read yet.
  await readDeviceSession();
  const all = await readAll();
  if (all.some(isGuests)) await saveAll(all.map((one) => (isGuests(one) ? { ...one, owner: member } : one)));
};

/** Call this at the app's start. */
export const moveGuestAlertsOnSignIn = () =>
  onUserChange(() => {
    const { id } = getAuthSession();
    if (id) moveGuestChoices(id).catch(reportError);
  });

export const wantsAlerts = ({ notifications }: AlertChoices) =>
  notifications.dailyUpdates || notifications.aqiWorsening || notifications.aqiImprovement;
