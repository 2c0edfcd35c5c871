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

const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => message(from + index));
const pending = message(0, { requestId: 'mine', text: 'mine', status: 'pending', createdAt: 1 });
const textsOf = ({ messages }: MessageWindow) => messages.map(({ text }) => text).join(' ');
const open = mergeNewestPage(emptyWindow, emptyWindow, range(4, 6));

test.each<[what: string, window: MessageWindow, texts: string]>([
  ['the newest stand first', open, '6 5 4'],
  ['older ones join at the end, also when a page overlaps', addOlder(open, range(2, 4)), '6 5 4 3 2'],
  ['what is on its way stands before all, whatever the phone’s clock says', addMessage(open, pending), 'mine 6 5 4'],
  [
    'it takes its place once the service has it',
    addMessage(addMessage(open, pending), message(7, { requestId: 'mine', text: 'sent' })),
    'sent 6 5 4',
  ],
  [
    'an answer may be faster than the word that its question has arrived',
    addMessage(addMessage(open, pending), message(8)),
    '8 mine 6 5 4',
  ],
  ['what the service sends twice is shown once', addMessage(addMessage(open, message(7)), message(7)), '7 6 5 4'],
  ['a late message finds its place', addMessage(addMessage(open, message(9)), message(8)), '9 8 6 5 4'],
  ['a change of what is not loaded adds nothing', replaceMessage(open, message(2, { text: 'new' })), '6 5 4'],
  ['a change replaces', replaceMessage(open, message(5, { text: 'new' })), '6 new 4'],
  ['a removed one leaves', removeMessage(open, message(5)), '6 4'],
  ['a failed one can be removed', removeMessage(addMessage(open, { ...pending, status: 'failed' }), pending), '6 5 4'],
])('%s', (_, window, texts) => {
  expect(textsOf(window)).toBe(texts);
});

const long = addOlder(mergeNewestPage(emptyWindow, emptyWindow, range(11, 10 + PAGE_SIZE)), range(8, 10));
const failed = { ...pending, status: 'failed' } as const;

// `asked`: the window when the page was requested; `now`: the window when the page arrives.
test.each<[what: string, now: MessageWindow, asked: MessageWindow, page: ChatMessage[], texts: string]>([
  ['what was missed', open, open, range(4, 8), '8 7 6 5 4'],
  ['what was changed', open, open, [message(4), message(5, { text: 'new' }), message(6)], '6 new 4'],
  ['what was taken back', open, open, [message(4), message(5)], '5 4'],
  ['all that is gone', open, open, [], ''],
  ['what came in the meantime', addMessage(open, message(7)), open, range(4, 6), '7 6 5 4'],
  ['what was changed here meanwhile', replaceMessage(open, message(5, { text: 'new' })), open, range(4, 6), '6 new 4'],
  ['what was removed here meanwhile', removeMessage(open, message(5)), open, range(4, 6), '6 4'],
  ['what is not sent', addMessage(open, pending), open, range(4, 6), 'mine 6 5 4'],
  [
    'what arrived although it seemed lost',
    addMessage(open, failed),
    addMessage(open, failed),
    [...range(4, 6), message(7, { requestId: 'mine', text: 'sent' })],
    'sent 6 5 4',
  ],
])('the newest page keeps or brings %s', (_, now, asked, page, texts) => {
  expect(textsOf(mergeNewestPage(now, asked, page))).toBe(texts);
});

test('a page that reaches what is known leaves what is older, and one that does not leaves no gap', () => {
  const joined = mergeNewestPage(long, long, range(13, 12 + PAGE_SIZE));
  expect(textsOf(joined)).toMatch(/^42 .* 13 12 11 10 9 8$/);
  expect(joined.hasOlder).toBe(false);
  const apart = mergeNewestPage(long, long, range(90, 89 + PAGE_SIZE));
  expect(textsOf(apart)).toMatch(/^119 .* 91 90$/);
  expect(apart.hasOlder).toBe(true);
  expect(mergeNewestPage(long, long, range(11, 10 + PAGE_SIZE)).messages).toEqual(long.messages);
});
