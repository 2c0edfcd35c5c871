import { isRecord } from '../json/isRecord';
import { parseJson } from '../json/parseJson';

const parseRecord = (value: unknown) => {
  const parsed = typeof value === 'string' ? parseJson(value) : value;
  return isRecord(parsed) ? parsed : {};
};

/** Whether a push, or a notification created from one, is from the chat service. */
export const isChatPush = (data: Record<string, unknown> = {}) => Boolean(data.sendbird);

/** Parses a push of the chat service. `content` has the fields of a message that is JSON, `body` is the text to show. */
export const parseChatPush = (data: Record<string, unknown>) => {
  const { message_id, message } = parseRecord(data.sendbird);
  return { messageId: String(message_id), content: parseRecord(message), body: data.message };
};
