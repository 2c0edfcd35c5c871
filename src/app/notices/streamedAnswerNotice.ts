import { reportError } from '@/platform/errorReports/reportError';
import type { FirebaseMessage } from '@/platform/firebase/types';
import type { LocalNotice } from '@/platform/localNotices/types';

export const CHANNEL = { id: 'default', name: 'Default Channel' };

const record = (value: unknown): Record<string, unknown> => {
  try {
    const parsed = typeof value === 'string' ? JSON.parse(value) : value;
    return typeof parsed === 'object' && parsed !== null ? parsed : {};
  } catch (error) {
    reportError(error, { unless: 'SyntaxError' });
    return {};
  }
};

/** Whether a push, or a notice made of one, is about a chat. */
export const isAboutChat = (data: Record<string, unknown> = {}) => Boolean(data.sendbird);

/**
 * What to show for a push of the chat service: an answer that the assistant is writing. Messages of people and short
 * answers get no notice.
 */
export const streamedAnswerNotice = ({ data = {}, notification }: FirebaseMessage): LocalNotice | undefined => {
  const chat = record(data.sendbird);
  const body = data.message;
  if (!record(chat.message).streaming_url || typeof body !== 'string' || !body) return undefined;
  return { id: String(chat.message_id), title: notification?.title, body, data, channelId: CHANNEL.id };
};
