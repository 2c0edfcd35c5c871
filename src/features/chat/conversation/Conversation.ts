import { createContext, useContext, useSyncExternalStore } from 'react';
import type { ChatChannel, ChatMessage } from '@/platform/chat/types';
import type { LocalFile } from '@/platform/files/types';
import type { MessageWindow } from './messageWindow';

export type ConversationEvents = {
  /** The user's own message is being sent, then has reached the service. Not called for `sendGivenFile`. */
  onSending?: (message: ChatMessage) => void;
  onSent?: (message: ChatMessage) => void;
  /** A message from somebody else, in this channel. */
  onReceived?: (message: ChatMessage) => void;
  /** The same, in any channel of the application: a phone can have several chats about reports. */
  onReceivedAnywhere?: (message: ChatMessage) => void;
  onUpdated?: (message: ChatMessage) => void;
  /** The sender has deleted the message. */
  onRemoved?: (message: ChatMessage) => void;
};

/** A snapshot of a conversation. */
export type ConversationState = MessageWindow & {
  channel: ChatChannel;
  /** True until the first messages have loaded or failed to load. */
  isLoading: boolean;
  /** The first messages have loaded, even if only at a later try. */
  hasHistory: boolean;
};

/**
 * An open channel with its actions. All pages that show the channel share one instance, which stays the same object when messages
 * arrive. Methods reject when they fail; a message that couldn't be sent stays in the list as "failed".
 */
export type Conversation = {
  url: string;
  userId: string;
  getState: () => ConversationState;
  /** Both return the function that unsubscribes. */
  onChange: (listener: () => void) => () => void;
  listen: (events: ConversationEvents) => () => void;
  /** Drops all unsent messages: the user who wrote them has signed out. */
  clearUnsent: () => void;
  end: () => void;

  fetchOlder: () => Promise<void>;

  sendText: (text: string) => Promise<ChatMessage>;
  sendFile: (file: LocalFile) => Promise<ChatMessage>;
  /** Sends a file that another page handed over, without notifying the listeners. */
  sendGivenFile: (file: LocalFile) => Promise<ChatMessage>;
  resend: (message: ChatMessage) => Promise<ChatMessage>;
  edit: (message: ChatMessage, text: string) => Promise<void>;
  remove: (message: ChatMessage) => Promise<void>;
  setTyping: (isTyping: boolean) => void;
  /** Puts a streamed answer's words into its message once it is complete. On this phone only. */
  fillIn: (messageId: number, text: string) => void;
};

const ConversationContext = createContext<Conversation | undefined>(undefined);

export const ConversationProvider = ConversationContext.Provider;

export const useConversation = (): Conversation => {
  const conversation = useContext(ConversationContext);
  if (!conversation) throw new Error('There is no open conversation here');
  return conversation;
};

/** Renders the component again when the conversation changes. */
export const useConversationState = (): ConversationState => {
  const { onChange, getState } = useConversation();
  return useSyncExternalStore(onChange, getState);
};
