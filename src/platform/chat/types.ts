import { ExpectedError } from '../errorReports/reportError';
import type { LocalFile } from '../files/types';

/**
 * What the app needs of the hosted chat service. On the phone the service's own client does the work, in the browser a
 * small one of ours, over a web socket to the sandbox. Records are never changed in place: what changed is a new one.
 */

export type ChatFile = {
  /** Where the file is to be had, with the key to it; on this phone while it is still being sent. */
  url: string;
  /** The same without the key: what others than the person may know. */
  plainUrl: string;
  name: string;
  /** Its MIME type; a voice message says so in it: "audio/m4a;sbu_type=voice". */
  type: string;
  /** In bytes, if it is known. */
  size?: number;
  /** With their keys. */
  thumbnails: string[];
};

export type ChatMessage = {
  /** Rises over all channels of an application; 0 until the service has the message. */
  id: number;
  /** Ties a message that is being sent to the one that the service gives back; empty for what others sent. */
  requestId: string;
  channelUrl: string;
  kind: 'user' | 'file' | 'admin' | 'unknown';
  text: string;
  /** JSON that the assistant's side attaches. */
  data: string;
  createdAt: number;
  status: 'pending' | 'failed' | 'succeeded';
  /** Missing for the service's own notes. */
  senderId: string | undefined;
  file: ChatFile | undefined;
  /** How long a voice message is, in milliseconds. */
  voiceDuration: number | undefined;
};

export type ChatChannel = {
  url: string;
  /** Nobody but an operator may write. */
  isFrozen: boolean;
  isOperator: boolean;
  isMuted: boolean;
  /** An assistant of the service is a member. */
  hasAiBot: boolean;
};

export type ChatEvents = {
  /** From others, in any channel of the application. */
  onReceived?: (message: ChatMessage) => void;
  onUpdated?: (message: ChatMessage) => void;
  onDeleted?: (channelUrl: string, messageId: number) => void;
  /** Frozen, muted, or given back. */
  onChannelChanged?: (channel: ChatChannel) => void;
  /** The line is back after a break: what came meanwhile has to be asked for. */
  onReconnected?: () => void;
};

/** The service refused; some codes mean that a connection can't be had from the phone's own copy. */
export class ChatError extends ExpectedError {
  override name = 'ChatError';
  readonly code: number;

  constructor(code: number, message: string, options?: ErrorOptions) {
    super(message, options);
    this.code = code;
  }
}

/** The service takes no larger file, in bytes. */
export const MAX_FILE_BYTES = 25 * 1024 * 1024;

/** The service's word for a file that it doesn't take. */
export const isFileTooLarge = (error: unknown) => error instanceof ChatError && error.code === 800260;

/** Called with the record of a message that is on its way; the promise gives the one that the service confirms. */
type OnPending = (message: ChatMessage) => void;

/** One application of the service. A chat screen holds one client while it is open. */
export type ChatClient = {
  /** Whoever is connected, also when they are known from the phone's own copy only. */
  readonly userId: string | undefined;
  connect: (userId: string) => Promise<{ userId: string }>;
  /** Ends the connection quietly; pushes go on. */
  close: () => void;

  /** As the service has it now, if it can be reached. */
  getChannel: (url: string) => Promise<ChatChannel>;
  /** The same members always get the same channel. */
  createDistinctChannel: (channel: { name: string; invitedUserIds: string[] }) => Promise<ChatChannel>;

  /** Newest last. At most `limit` messages before a time in milliseconds, that time itself left out. */
  fetchMessages: (channelUrl: string, from: { before: number; limit: number }) => Promise<ChatMessage[]>;
  sendText: (channelUrl: string, text: string, onPending: OnPending) => Promise<ChatMessage>;
  sendFile: (channelUrl: string, file: LocalFile, onPending: OnPending) => Promise<ChatMessage>;
  updateText: (message: ChatMessage, text: string) => Promise<ChatMessage>;
  deleteMessage: (message: ChatMessage) => Promise<void>;
  setTyping: (channelUrl: string, isTyping: boolean) => void;

  registerPushToken: (token: string) => Promise<void>;

  /** Gives back what ends the listening. */
  listen: (events: ChatEvents) => () => void;
};

export type CreateChatClient = (appId: string) => ChatClient;
