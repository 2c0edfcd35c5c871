import type { ChatMessage } from '@/platform/chat/types';

/**
 * The messages of a channel that are loaded: a stretch without gaps out of what may be thousands. Newest first, as the
 * list draws them.
 */
export type MessageWindow = {
  messages: readonly ChatMessage[];
  hasOlder: boolean;
  /** The stretch ends before the newest message. */
  hasNewer: boolean;
};

export const PAGE = 30;

export const emptyWindow: MessageWindow = { messages: [], hasOlder: true, hasNewer: false };

const isSame = (a: ChatMessage, b: ChatMessage) =>
  (a.id !== 0 && a.id === b.id) || (a.requestId !== '' && a.requestId === b.requestId);

/** What is on its way, or could not be sent, stands after everything that the service has. */
const isNewer = (a: ChatMessage, b: ChatMessage) => {
  if ((a.status === 'succeeded') !== (b.status === 'succeeded')) return a.status !== 'succeeded';
  return a.createdAt === b.createdAt ? a.id > b.id : a.createdAt > b.createdAt;
};

/** Puts a message in its place; one that is there already is replaced. */
const put = (messages: readonly ChatMessage[], message: ChatMessage): ChatMessage[] => {
  const others = messages.filter((other) => !isSame(other, message));
  const place = others.findIndex((other) => !isNewer(other, message));
  return place < 0 ? [...others, message] : [...others.slice(0, place), message, ...others.slice(place)];
};

/**
 * A page of the newest messages, given oldest first as the service does. What is not sent yet stays, and what arrived
 * while the page was on its way.
 */
export const showNewest = ({ messages }: MessageWindow, newest: ChatMessage[]): MessageWindow => ({
  messages: messages
    .filter((message) => newest.every((other) => isNewer(message, other)))
    .toReversed()
    .reduce<readonly ChatMessage[]>(put, newest.toReversed()),
  hasOlder: newest.length === PAGE,
  hasNewer: false,
});

export const addOlder = (window: MessageWindow, older: ChatMessage[]): MessageWindow => ({
  ...window,
  messages: older.reduce<readonly ChatMessage[]>(put, window.messages),
  hasOlder: older.length === PAGE,
});

export const addNewer = (window: MessageWindow, newer: ChatMessage[]): MessageWindow => ({
  ...window,
  messages: newer.reduce<readonly ChatMessage[]>(put, window.messages),
  hasNewer: newer.length === PAGE,
});

/** Arrived, on its way, confirmed or failed. Past the end of the stretch only the person's own are shown. */
export const take = (window: MessageWindow, message: ChatMessage): MessageWindow => {
  const isKnown = window.messages.some((other) => isSame(other, message));
  if (window.hasNewer && !isKnown && message.status === 'succeeded') return window;
  return { ...window, messages: put(window.messages, message) };
};

/** A message that is not loaded stays so. */
export const change = (window: MessageWindow, message: ChatMessage): MessageWindow =>
  window.messages.some((other) => isSame(other, message))
    ? { ...window, messages: window.messages.map((other) => (isSame(other, message) ? message : other)) }
    : window;

export const drop = (window: MessageWindow, gone: Pick<ChatMessage, 'id' | 'requestId'>): MessageWindow => ({
  ...window,
  messages: window.messages.filter(
    ({ id, requestId }) => !(gone.id ? id === gone.id : requestId !== '' && requestId === gone.requestId),
  ),
});
