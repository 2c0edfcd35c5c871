/*
 * Checks the pure functions that keep the loaded messages in order. Windows are built with those
 * same functions from numbered messages, then compared as a line of texts, newest first. The
 * second table and the last test merge a newest page into a window that may have changed since the
 * request.
 */
import type { ChatMessage } from '@/platform/chat/types';
import {
  addMessage,
  addOlder,
  emptyWindow,
  type MessageWindow,
  mergeNewestPage,
  PAGE_SIZE,
  removeMessage,
  replaceMessage,
} from './messageWindow';

/**
 * Times are ten times the id, so ids and times give the same order.
 */
const message = (id: number, fields: Partial<ChatMessage> = {}): ChatMessage => ({
  id,
  requestId: '',
  channelUrl: 'room',
  kind: 'user',
  text: `${id}`,
  data: '',
  createdAt: id * 10,
  status: 'succeeded',
  senderId: 'somebody',
  file: undefined,
  voiceDuration: undefined,
  ...fields,
});

/**
 * Both ends are included, oldest first as in a page from the service: 4 to 6 gives 4, 5, 6.
 */
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => message(from + index));
/**
 * With id 0 it can be matched only by its `requestId`. Its time is earlier than that of the
 * others, so its first place must come from its status.
 */
const pending = message(0, { requestId: 'mine', text: 'mine', status: 'pending', createdAt: 1 });
const textsOf = ({ messages }: MessageWindow) => messages.map(({ text }) => text).join(' ');
/**
 * Three messages are less than a full page, so this window has no older ones to load. The rows can
 * share it because each function returns a new window.
 */
const open = mergeNewestPage(emptyWindow, emptyWindow, range(4, 6));

test.each<[what: string, window: MessageWindow, texts: string]>([
  ['the newest messages come first', open, '6 5 4'],
  ['older messages are added at the end, even if the pages overlap', addOlder(open, range(2, 4)), '6 5 4 3 2'],
  ['a pending message comes first, whatever the phone’s clock says', addMessage(open, pending), 'mine 6 5 4'],
  [
    'a sent message replaces the pending one',
    addMessage(addMessage(open, pending), message(7, { requestId: 'mine', text: 'sent' })),
    'sent 6 5 4',
  ],
  [
    'an answer comes first, even if its question is still pending',
    addMessage(addMessage(open, pending), message(8)),
    '8 mine 6 5 4',
  ],
  [
    'a message that the service sends twice is shown once',
    addMessage(addMessage(open, message(7)), message(7)),
    '7 6 5 4',
  ],
  ['a late message is inserted by its time', addMessage(addMessage(open, message(9)), message(8)), '9 8 6 5 4'],
  ['an update of a message that isn’t loaded is ignored', replaceMessage(open, message(2, { text: 'new' })), '6 5 4'],
  ['an update replaces the message', replaceMessage(open, message(5, { text: 'new' })), '6 new 4'],
  ['a deleted message is removed', removeMessage(open, message(5)), '6 4'],
  [
    'a failed message can be removed',
    removeMessage(addMessage(open, { ...pending, status: 'failed' }), pending),
    '6 5 4',
  ],
])('%s', (_, window, texts) => {
  expect(textsOf(window)).toBe(texts);
});

/**
 * Holds 8 to 40: a full page of 11 to 40, then three older messages, which are less than a page
 * and so set `hasOlder` to false.
 */
const long = addOlder(mergeNewestPage(emptyWindow, emptyWindow, range(11, 10 + PAGE_SIZE)), range(8, 10));
const failed = { ...pending, status: 'failed' } as const;

// `asked`: the window when the page was requested; `now`: the window when the page arrives.
test.each<[what: string, now: MessageWindow, asked: MessageWindow, page: ChatMessage[], texts: string]>([
  ['adds missed messages', open, open, range(4, 8), '8 7 6 5 4'],
  ['updates changed messages', open, open, [message(4), message(5, { text: 'new' }), message(6)], '6 new 4'],
  ['removes deleted messages', open, open, [message(4), message(5)], '5 4'],
  ['removes all messages if it is empty', open, open, [], ''],
  ['keeps messages received since the request', addMessage(open, message(7)), open, range(4, 6), '7 6 5 4'],
  [
    'keeps changes made since the request',
    replaceMessage(open, message(5, { text: 'new' })),
    open,
    range(4, 6),
    '6 new 4',
  ],
  ['doesn’t restore messages removed since the request', removeMessage(open, message(5)), open, range(4, 6), '6 4'],
  ['keeps pending messages', addMessage(open, pending), open, range(4, 6), 'mine 6 5 4'],
  [
    'replaces a failed message that has arrived after all',
    addMessage(open, failed),
    addMessage(open, failed),
    [...range(4, 6), message(7, { requestId: 'mine', text: 'sent' })],
    'sent 6 5 4',
  ],
])('merging the newest page %s', (_, now, asked, page, texts) => {
  // Changes since the request are recognised by object identity. Rows that pass `open` twice
  // therefore mean that nothing has changed; an equal window built anew would not do.
  expect(textsOf(mergeNewestPage(now, asked, page))).toBe(texts);
});

test('keeps older messages if the newest page reaches them, and drops them otherwise', () => {
  // The page 13 to 42 overlaps the window, so 8 to 12 stay, being older than its first message,
  // and `hasOlder` is kept.
  const joined = mergeNewestPage(long, long, range(13, 12 + PAGE_SIZE));
  expect(textsOf(joined)).toMatch(/^42 .* 13 12 11 10 9 8$/);
  expect(joined.hasOlder).toBe(false);
  // The page 90 to 119 shares nothing with 8 to 40. Keeping those would hide a possible gap, so
  // they go and `hasOlder` is true again.
  const apart = mergeNewestPage(long, long, range(90, 89 + PAGE_SIZE));
  expect(textsOf(apart)).toMatch(/^119 .* 91 90$/);
  expect(apart.hasOlder).toBe(true);
  // Reading the same page again changes nothing, and 8 to 10 stay.
  expect(mergeNewestPage(long, long, range(11, 10 + PAGE_SIZE)).messages).toEqual(long.messages);
});
