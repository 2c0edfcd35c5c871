import { randomUUID } from 'node:crypto';
import type { ChatChannel, ChatMessage } from '@/platform/chat/types';

/** How the assistant's side answers. "auto" is the usual way of each application. */
export type BotMode = 'auto' | 'streamed' | 'plain' | 'agent' | 'admin' | 'silent' | 'broken';

export type StoredChannel = Pick<ChatChannel, 'url' | 'isFrozen'> & {
  name: string;
  createdAt: number;
  userIds: string[];
  mutedUserIds: string[];
  /** Oldest first. */
  messages: ChatMessage[];
};

/** An answer that is sent piece by piece; it can be read again for as long as the sandbox runs. */
export type AnswerStream = { question: string; text: string; startedAt: number; stoppedAt?: number; isBroken: boolean };

/** The chat service's data. Channels are stored by application id. */
export const createChatState = () => ({
  mode: 'auto' as BotMode,
  /** Milliseconds before the assistant's side says something. */
  delay: 600,
  /** Milliseconds between two pieces of a streamed answer. */
  pace: 90,
  nextId: 1000,
  channels: new Map<string, StoredChannel[]>(),
  streams: new Map<string, AnswerStream>(),
  /** Part of the URL of each sent file, which can't be read without it. */
  fileKey: randomUUID() as string,
});
