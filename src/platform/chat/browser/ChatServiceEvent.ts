import type { ChatChannel, ChatMessage } from '../types';

/** What the sandbox's chat service tells a browser over its web socket. */
export type ChatServiceEvent =
  | { name: 'received'; message: ChatMessage }
  | { name: 'updated'; message: ChatMessage }
  | { name: 'deleted'; channelUrl: string; messageId: number }
  | { name: 'channelChanged'; channel: ChatChannel };
