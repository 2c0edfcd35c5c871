import type { ChatMessage } from '@/platform/chat/types';

/**
 * The loaded messages of a channel, which may have thousands: the newest ones, without gaps. Newest first, as the list draws
 * them.
 */
export type MessageWindow = { messages: readonly ChatMessage[]; hasOlder: boolean };

export const PAGE_SIZE = 30;

export const emptyWindow: MessageWindow = { messages: [], hasOlder: true };

const isSame = (a: ChatMessage, b: ChatMessage) =>
  (a.id !== 0 && a.id === b.id) || (a.requestId !== '' && a.requestId === b.requestId);

/** Messages that are pending or failed count as newer than all that the service has. */
const isNewer = (a: ChatMessage, b: ChatMessage) => {
  if ((a.status === 'succeeded') !== (b.status === 'succeeded')) return a.status !== 'succeeded';
  return a.createdAt === b.createdAt ? a.id > b.id : a.createdAt > b.createdAt;
};

/** Inserts a message at its place in time, or replaces it if it is there already. */
const put = (messages: readonly ChatMessage[], message: ChatMessage): ChatMessage[] => {
  const others = messages.filter((other) => !isSame(other, message));
  const place = others.findIndex((other) => !isNewer(other, message));
  return place < 0 ? [...others, message] : [...others.slice(0, place), message, ...others.slice(place)];
};

const isUnchanged = (a: ChatMessage, b: ChatMessage) => a.status === b.status && a.text === b.text && a.data === b.data;

/**
 * Replaces the range that the newest page covers, so that missed, changed and deleted messages are as the service has them.
 * `page` is oldest first, as the service sends it. `asked` is the window when the page was requested: changes made since then are
 * newer than the page.
 */
export const mergeNewestPage = (
  now: MessageWindow,
  asked: MessageWindow,
  page: readonly ChatMessage[],
): MessageWindow => {
  const find = ({ messages }: MessageWindow, message: ChatMessage) => messages.find((other) => isSame(other, message));
  const oldest = page.find(({ createdAt }) => createdAt > 0);
  const isAll = page.length < PAGE_SIZE;
  // If the page reaches no known message, there may be a gap: older messages are dropped, and loaded again when needed.
  const isJoined = !isAll && page.some((message) => find(asked, message));
  const isOlder = (message: ChatMessage) => isJoined && oldest !== undefined && isNewer(oldest, message);

  const stay = now.messages.filter(
    (message) => message.status !== 'succeeded' || !asked.messages.includes(message) || isOlder(message),
  );
  const fetched = page.flatMap((message) => {
    const known = find(now, message);
    if (known !== find(asked, message)) return known ?? [];
    return known && isUnchanged(known, message) ? known : message;
  });
  return {
    messages: fetched.reduce<readonly ChatMessage[]>(put, stay),
    hasOlder: isJoined ? now.hasOlder : !isAll,
  };
};

export const addOlder = (window: MessageWindow, older: ChatMessage[]): MessageWindow => ({
  messages: older.reduce<readonly ChatMessage[]>(put, window.messages),
  hasOlder: older.length === PAGE_SIZE,
});

/** Adds a message. One that arrives while the user's newest is still pending may be the answer to it, and is put after it. */
export const addMessage = (window: MessageWindow, message: ChatMessage): MessageWindow => {
  const { messages } = window;
  const isKnownOrLate = (other: ChatMessage) =>
    isSame(other, message) || (other.status === 'succeeded' && isNewer(other, message));
  const isAnswer = messages[0]?.status === 'pending' && message.status === 'succeeded' && !messages.some(isKnownOrLate);
  return { ...window, messages: isAnswer ? [message, ...messages] : put(messages, message) };
};

/** Does nothing if the message isn't loaded. */
export const replaceMessage = (window: MessageWindow, message: ChatMessage): MessageWindow => ({
  ...window,
  messages: window.messages.map((other) => (isSame(other, message) ? message : other)),
});

export const removeMessage = (window: MessageWindow, gone: ChatMessage): MessageWindow => ({
  ...window,
  messages: window.messages.filter((message) => !isSame(message, gone)),
});
