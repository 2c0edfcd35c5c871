import type { UserStorageKey } from '@/mini-app-shared/userStorageKeys';
import type { ChatMessage } from '@/platform/chat/types';
import { fastRecord } from '@/platform/storage/fastRecord';
import { STOP_COMMAND } from '../replies/streamedAnswer';

const KEY: UserStorageKey = 'chat_unsent';
const record = fastRecord(KEY, [] as ChatMessage[]);

/** Picked files are temporary: those of an earlier start of the app no longer exist. */
const LOADED_AT = Date.now();

const isUnsent = ({ status, text }: ChatMessage) => status !== 'succeeded' && text !== STOP_COMMAND;

/** The user's messages in a channel that couldn't be sent, or not before the app ended. */
export const readUnsent = (channelUrl: string): ChatMessage[] =>
  record
    .read()
    .filter((message) => message.channelUrl === channelUrl && (!message.file || message.createdAt >= LOADED_AT))
    .map((message) => ({ ...message, status: 'failed' }));

/** Stores a channel's unsent messages: they are still there when the user comes back, also after a restart. */
export const saveUnsent = (channelUrl: string, messages: readonly ChatMessage[], before: readonly ChatMessage[]) => {
  const [unsent, known] = [messages.filter(isUnsent), before.filter(isUnsent)];
  if (unsent.length === known.length && unsent.every((message, index) => message === known[index])) return;
  record.write([...record.read().filter((message) => message.channelUrl !== channelUrl), ...unsent]);
};
