import type { UserStorageKey } from '@/health/userStorageKeys';
import type { ChatMessage } from '@/platform/chat/types';
import { fastRecord } from '@/platform/storage/fastRecord';
import { STOP_COMMAND } from '../replies/streamedAnswer';

const KEY: UserStorageKey = 'chat_unsent';
const record = fastRecord(KEY, [] as ChatMessage[]);

/** Files that were chosen before this start of the app no longer exist. */
const LOADED_AT = Date.now();

const isUnsent = ({ status, text }: ChatMessage) => status !== 'succeeded' && text !== STOP_COMMAND;

/** What somebody has written in a channel and could not send, or not before the app ended. */
export const readUnsent = (channelUrl: string): ChatMessage[] =>
  record
    .read()
    .filter((message) => message.channelUrl === channelUrl && (!message.file || message.createdAt >= LOADED_AT))
    .map((message) => ({ ...message, status: 'failed' }));

/** Keeps what is not sent yet of a channel's messages for when somebody comes back, also after the app's end. */
export const saveUnsent = (channelUrl: string, messages: readonly ChatMessage[], before: readonly ChatMessage[]) => {
  const [unsent, known] = [messages.filter(isUnsent), before.filter(isUnsent)];
  if (unsent.length === known.length && unsent.every((message, index) => message === known[index])) return;
  record.write([...record.read().filter((message) => message.channelUrl !== channelUrl), ...unsent]);
};
