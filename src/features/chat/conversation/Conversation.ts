import { createContext, useContext, useSyncExternalStore } from 'react';
import type { ChatChannel, ChatMessage } from '@/platform/chat/types';
import type { LocalFile } from '@/platform/files/types';
import type { MessageWindow } from './messageWindow';

export type ConversationEvents = {
  /** The person's own message is on its way, then with the service. Only what the composer sends is told. */
  onSending?: (message: ChatMessage) => void;
  onSent?: (message: ChatMessage) => void;
  /** From somebody else, in this channel. */
  onReceived?: (message: ChatMessage) => void;
  /** The same, in any channel of the application: a phone has several rooms with reports. */
  onReceivedAnywhere?: (message: ChatMessage) => void;
  onUpdated?: (message: ChatMessage) => void;
  /** Taken back by whoever wrote it. */
  onRemoved?: (message: ChatMessage) => void;
};

/** What is known of a conversation at a moment. */
export type ConversationState = MessageWindow & {
  channel: ChatChannel;
  /** Until the first messages are there, or could not be read. */
  isLoading: boolean;
  /** The first messages are there, even if they came only at a later try. */
  hasHistory: boolean;
};

/**
 * An open channel, and all that can be done there. It is the same for every page that shows it, and stays the same while
 * people talk. What fails is raised to the caller; a message that could not be sent stays in the window as "failed".
 */
export type Conversation = {
  url: string;
  userId: string;
  getState: () => ConversationState;
  /** Each gives back what ends the listening. */
  onChange: (tell: () => void) => () => void;
  listen: (events: ConversationEvents) => () => void;
  /** Drops what isn't sent yet, as whoever wrote it has left. */
  clearUnsent: () => void;
  end: () => void;

  fetchOlder: () => Promise<void>;

  sendText: (text: string) => Promise<ChatMessage>;
  sendFile: (file: LocalFile) => Promise<ChatMessage>;
  /** Sends what another page brought along; nobody who listens hears of it. */
  sendGivenFile: (file: LocalFile) => Promise<ChatMessage>;
  resend: (message: ChatMessage) => Promise<ChatMessage>;
  edit: (message: ChatMessage, text: string) => Promise<void>;
  remove: (message: ChatMessage) => Promise<void>;
  setTyping: (isTyping: boolean) => void;
  /** A streamed answer is complete: from now on the message holds its words. On this phone only. */
  fillIn: (messageId: number, text: string) => void;
};

const ConversationContext = createContext<Conversation | undefined>(undefined);

export const ConversationProvider = ConversationContext.Provider;

export const useConversation = (): Conversation => {
  const conversation = useContext(ConversationContext);
  if (!conversation) throw new Error('There is no open conversation here');
  return conversation;
};

/** Draws the component again whenever it changes. */
export const useConversationState = (): ConversationState => {
  const { onChange, getState } = useConversation();
  return useSyncExternalStore(onChange, getState);
};
