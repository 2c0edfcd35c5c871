import type { FirebaseMessage } from '@/platform/firebase/types';
import { isRecord } from '@/platform/json/isRecord';
import { parseJson } from '@/platform/json/parseJson';
import type { LocalNotice } from '@/platform/localNotices/types';

export const NOTIFICATION_CHANNEL = { id: 'default', name: 'Default Channel' };

const record = (value: unknown) => {
  const parsed = typeof value === 'string' ? parseJson(value) : value;
  return isRecord(parsed) ? parsed : {};
};

/** Whether a push, or a notification created from one, is about a chat. */
export const isAboutChat = (data: Record<string, unknown> = {}) => Boolean(data.sendbird);

/**
 * The notification for a push from the chat service. Only answers that the assistant streams get one; people's messages and short
 * answers don't.
 */
export const streamedAnswerNotice = ({ data = {}, notification }: FirebaseMessage): LocalNotice | undefined => {
  const chat = record(data.sendbird);
  const body = data.message;
  if (!record(chat.message).streaming_url || typeof body !== 'string' || !body) return undefined;
  return { id: String(chat.message_id), title: notification?.title, body, data, channelId: NOTIFICATION_CHANNEL.id };
};
