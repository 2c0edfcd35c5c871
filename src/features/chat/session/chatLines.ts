import { createChatClient } from '@/platform/chat/chatClient';
import type { ChatChannel, ChatClient } from '@/platform/chat/types';
import type { Conversation } from '../conversation/Conversation';
import { createConversation } from '../conversation/createConversation';

/** A page that opens now takes over from one that closes, in milliseconds. */
const TAKEN_OVER = 1000;

/** The way to an assistant: one, with one conversation a channel, for all the pages that show them. */
export type ChatLine = {
  client: ChatClient;
  conversationIn: (channel: ChatChannel) => Conversation;
  /** Keeps it open for a page; gives back what lets go. With the last one it closes quietly: pushes go on. */
  enter: (page: object) => () => void;
  /** The page that was opened last speaks for all: what happens is reported once. */
  isSpeaker: (page: object) => boolean;
  isOpen: () => boolean;
};

const lines = new Map<string, ChatLine>();

const createLine = (appId: string): ChatLine => {
  const client = createChatClient(appId);
  const conversations = new Map<string, Conversation>();
  const pages: object[] = [];
  let isClosed = false;

  const close = () => {
    // What could not be sent, or is on its way, is there when somebody comes back.
    const isWaiting = [...conversations.values()].some(({ read }) =>
      read().messages.some(({ status }) => status !== 'succeeded'),
    );
    if (pages.length > 0 || isWaiting || isClosed) return;
    isClosed = true;
    lines.delete(appId);
    for (const { end } of conversations.values()) end();
    client.close();
  };
  const closeSoon = () => {
    setTimeout(close, TAKEN_OVER);
  };

  return {
    client,
    conversationIn: (channel) => {
      const known = conversations.get(channel.url);
      if (known) return known;
      const conversation = createConversation(client, channel);
      conversation.onChange(closeSoon);
      conversations.set(channel.url, conversation);
      return conversation;
    },
    enter: (page) => {
      pages.push(page);
      return () => {
        pages.splice(pages.indexOf(page), 1);
        closeSoon();
      };
    },
    isSpeaker: (page) => pages.at(-1) === page,
    isOpen: () => pages.length > 0,
  };
};

export const chatLineTo = (appId: string) => {
  const line = lines.get(appId) ?? createLine(appId);
  lines.set(appId, line);
  return line;
};
