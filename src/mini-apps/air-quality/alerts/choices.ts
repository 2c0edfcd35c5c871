import { storedRecord } from '@/platform/storage/storedRecord';
import type { Channels, Notifications } from '../api/airClient';

export type ContactChannel = 'sms' | 'email';

/** A number or an address that alerts go to. */
export type Contact = { isOn: boolean; to: string | null; isVerified: boolean };

/** What a person wants to be told, and how. */
export type AlertChoices = { notifications: Notifications; isPushOn: boolean } & Record<ContactChannel, Contact>;

type StoredChoices = { userId: string; notifications: Notifications; channels: Channels };

const NOTHING: StoredChoices = {
  userId: '',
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

const stored = storedRecord('@air_quality_settings', NOTHING);

export const channelsOf = ({ isPushOn, sms, email }: AlertChoices): Channels => ({
  pushNotifications: isPushOn,
  smsReminders: sms.isOn,
  smsNumber: sms.to,
  smsVerified: sms.isVerified,
  emailReminders: email.isOn,
  emailAddress: email.to,
  emailVerified: email.isVerified,
});

/** Someone else's number is nobody's business: what another person left counts as nothing. */
export const readChoices = async (userId: string): Promise<AlertChoices> => {
  const kept = await stored.read();
  const { notifications, channels } = kept.userId === userId ? kept : NOTHING;
  return {
    notifications,
    isPushOn: channels.pushNotifications,
    sms: { isOn: channels.smsReminders, to: channels.smsNumber, isVerified: channels.smsVerified },
    email: { isOn: channels.emailReminders, to: channels.emailAddress, isVerified: channels.emailVerified },
  };
};

/** Whether the phone has kept them. */
export const keepChoices = (userId: string, choices: AlertChoices) =>
  stored.write({ userId, notifications: choices.notifications, channels: channelsOf(choices) });

export const wantsAlerts = ({ notifications }: AlertChoices) =>
  notifications.dailyUpdates || notifications.aqiWorsening || notifications.aqiImprovement;
