import type { ChatChannel, ChatMessage } from '../types';

/** The events that the sandbox's chat service sends over its web socket. */
export type ChatServiceEvent =
  | { name: 'received'; message: ChatMessage }
  | { name: 'updated'; message: ChatMessage }
  | { name: 'deleted'; channelUrl: string; messageId: number }
  | { name: 'channelChanged'; channel: ChatChannel };
