import { createContext, useContext } from 'react';
import type { ChatChannel, ChatMessage } from '@/platform/chat/types';
import type { LocalFile } from '@/platform/files/files';

export type ConversationEvents = {
  /** The person's own message is on its way, then with the service. Only what the composer sends is told. */
  onSending?: (message: ChatMessage) => void;
  onSent?: (message: ChatMessage) => void;
  /** From somebody else, in this channel. */
  onReceived?: (message: ChatMessage) => void;
  /** The same, in any channel of the application: a phone has several rooms with reports. */
  onHeard?: (message: ChatMessage) => void;
  onUpdated?: (message: ChatMessage) => void;
};

/**
 * An open channel: the messages that are loaded, a window into what may be thousands, and all that can be done there.
 * What fails is raised to the caller; a message that could not be sent stays in the window as "failed".
 */
export type Conversation = {
  channel: ChatChannel;
  userId: string;
  /** Newest first, without gaps; with what is being sent, and what could not be. */
  messages: readonly ChatMessage[];
  /** Until the first messages are there. */
  isLoading: boolean;
  /** The window begins after the oldest message, as far as is known. */
  hasOlder: boolean;
  /** The window ends before the newest message: somebody jumped back. */
  hasNewer: boolean;
  /** What came while the person was reading older messages. */
  newMessages: readonly ChatMessage[];
  isAway: boolean;
  setAway: (isAway: boolean) => void;

  readOlder: () => Promise<void>;
  readNewer: () => Promise<void>;
  showNewest: () => Promise<void>;

  sendText: (text: string) => Promise<void>;
  sendFile: (file: LocalFile) => Promise<void>;
  /** Sends what another page brought along; nobody who listens hears of it. */
  sendGivenFile: (file: LocalFile) => Promise<ChatMessage>;
  resend: (message: ChatMessage) => Promise<void>;
  edit: (message: ChatMessage, text: string) => Promise<void>;
  remove: (message: ChatMessage) => Promise<void>;
  setTyping: (isTyping: boolean) => void;
  /** The message whose text the composer changes. */
  edited: ChatMessage | undefined;
  setEdited: (message: ChatMessage | undefined) => void;
  /** A streamed answer is complete: from now on the message holds its words. On this phone only. */
  fillIn: (messageId: number, text: string) => void;

  /** Gives back what ends the listening. */
  listen: (events: ConversationEvents) => () => void;
};

const ConversationContext = createContext<Conversation | undefined>(undefined);

export const ConversationProvider = ConversationContext.Provider;

export const useConversation = (): Conversation => {
  const conversation = useContext(ConversationContext);
  if (!conversation) throw new Error('There is no open conversation here');
  return conversation;
};
