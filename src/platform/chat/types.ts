import { ExpectedError } from '../errorReports/reportError';
import type { LocalFile } from '../files/types';

/**
 * The part of the hosted chat service that the app needs. The phone uses the service's SDK, the browser a small client of our
 * own that talks to the sandbox over a web socket. Records are never changed in place: a change gives a new object.
 */

export type ChatFile = {
  /** The URL with its access key. While the file is being sent, its local URI. */
  url: string;
  /** The URL without the key, safe to pass on. */
  plainUrl: string;
  name: string;
  /** The MIME type. That of a voice message is "audio/m4a;sbu_type=voice". */
  type: string;
  /** In bytes, if it is known. */
  size?: number;
  /** URLs with their access keys. */
  thumbnails: string[];
};

export type ChatMessage = {
  /** Increases over all channels of an application. 0 until the service has the message. */
  id: number;
  /** Links a message that is being sent to the one that the service returns. Empty for messages of others. */
  requestId: string;
  channelUrl: string;
  kind: 'user' | 'file' | 'admin' | 'unknown';
  text: string;
  /** JSON that the assistant's side attaches. */
  data: string;
  createdAt: number;
  status: 'pending' | 'failed' | 'succeeded';
  /** Missing for messages of the service itself. */
  senderId: string | undefined;
  file: ChatFile | undefined;
  /** How long a voice message is, in milliseconds. */
  voiceDuration: number | undefined;
};

export type ChatChannel = {
  url: string;
  /** Only operators may write. */
  isFrozen: boolean;
  isOperator: boolean;
  isMuted: boolean;
  /** An AI assistant of the service is a member. */
  hasAiBot: boolean;
};

export type ChatEvents = {
  /** Called for messages of others, in any channel of the application. */
  onReceived?: (message: ChatMessage) => void;
  onUpdated?: (message: ChatMessage) => void;
  onDeleted?: (channelUrl: string, messageId: number) => void;
  /** Called when the channel was frozen or the user muted, and when that ends. */
  onChannelChanged?: (channel: ChatChannel) => void;
  /** Called when the connection is back: messages that were missed have to be fetched. */
  onReconnected?: () => void;
};

/** The service refused a request or couldn't be reached. `code` says why. */
export class ChatError extends ExpectedError {
  override name = 'ChatError';
  readonly code: number;

  constructor(code: number, message: string, options?: ErrorOptions) {
    super(message, options);
    this.code = code;
  }
}

/** The largest file that the service accepts. */
export const MAX_FILE_BYTES = 25 * 1024 * 1024;

/** Whether the service refused a file because of its size. */
export const isFileTooLarge = (error: unknown) => error instanceof ChatError && error.code === 800260;

/** Called with the message while it is being sent. The promise resolves with the one that the service confirms. */
type OnPending = (message: ChatMessage) => void;

/** A client for one application of the service. A chat screen keeps one while it is open. */
export type ChatClient = {
  /** The connected user. Offline, the one that the local cache knows. */
  readonly userId: string | undefined;
  connect: (userId: string) => Promise<{ userId: string }>;
  /** Closes the connection. Pushes still arrive. */
  close: () => void;

  /** The channel as the service has it now, or the cached one if the service can't be reached. */
  getChannel: (url: string) => Promise<ChatChannel>;
  /** The same members always get the same channel. */
  createDistinctChannel: (channel: { name: string; invitedUserIds: string[] }) => Promise<ChatChannel>;

  /** At most `limit` messages from before a time in milliseconds, the newest last. */
  fetchMessages: (channelUrl: string, from: { before: number; limit: number }) => Promise<ChatMessage[]>;
  sendText: (channelUrl: string, text: string, onPending: OnPending) => Promise<ChatMessage>;
  sendFile: (channelUrl: string, file: LocalFile, onPending: OnPending) => Promise<ChatMessage>;
  updateText: (message: ChatMessage, text: string) => Promise<ChatMessage>;
  deleteMessage: (message: ChatMessage) => Promise<void>;
  setTyping: (channelUrl: string, isTyping: boolean) => void;

  registerPushToken: (token: string) => Promise<void>;

  /** Returns a function that stops listening. */
  listen: (events: ChatEvents) => () => void;
};

export type CreateChatClient = (appId: string) => ChatClient;
