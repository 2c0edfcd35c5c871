import type { ChatMessage } from '@/platform/chat/types';
import { addOlder, change, drop, emptyWindow, type MessageWindow, PAGE, renew, take } from './messageWindow';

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
const open = renew(emptyWindow, emptyWindow, range(4, 6));

test.each<[what: string, window: MessageWindow, texts: string]>([
  ['the newest stand first', open, '6 5 4'],
  ['older ones join at the end, also when a page overlaps', addOlder(open, range(2, 4)), '6 5 4 3 2'],
  ['what is on its way stands before all, whatever the phone’s clock says', take(open, pending), 'mine 6 5 4'],
  [
    'it takes its place once the service has it',
    take(take(open, pending), message(7, { requestId: 'mine', text: 'sent' })),
    'sent 6 5 4',
  ],
  [
    'an answer may be faster than the word that its question has arrived',
    take(take(open, pending), message(8)),
    '8 mine 6 5 4',
  ],
  ['what the service sends twice is shown once', take(take(open, message(7)), message(7)), '7 6 5 4'],
  ['a late message finds its place', take(take(open, message(9)), message(8)), '9 8 6 5 4'],
  ['a change of what is not loaded adds nothing', change(open, message(2, { text: 'new' })), '6 5 4'],
  ['a change replaces', change(open, message(5, { text: 'new' })), '6 new 4'],
  ['a removed one leaves', drop(open, message(5)), '6 4'],
  ['a failed one can be removed', drop(take(open, { ...pending, status: 'failed' }), pending), '6 5 4'],
])('%s', (_, window, texts) => {
  expect(textsOf(window)).toBe(texts);
});

const long = addOlder(renew(emptyWindow, emptyWindow, range(11, 10 + PAGE)), range(8, 10));
const failed = { ...pending, status: 'failed' } as const;

// `asked`: what was there when the page was asked for; `now`: what is there when it comes.
test.each<[what: string, now: MessageWindow, asked: MessageWindow, page: ChatMessage[], texts: string]>([
  ['what was missed', open, open, range(4, 8), '8 7 6 5 4'],
  ['what was changed', open, open, [message(4), message(5, { text: 'new' }), message(6)], '6 new 4'],
  ['what was taken back', open, open, [message(4), message(5)], '5 4'],
  ['all that is gone', open, open, [], ''],
  ['what came in the meantime', take(open, message(7)), open, range(4, 6), '7 6 5 4'],
  ['what was changed here meanwhile', change(open, message(5, { text: 'new' })), open, range(4, 6), '6 new 4'],
  ['what was removed here meanwhile', drop(open, message(5)), open, range(4, 6), '6 4'],
  ['what is not sent', take(open, pending), open, range(4, 6), 'mine 6 5 4'],
  [
    'what arrived although it seemed lost',
    take(open, failed),
    take(open, failed),
    [...range(4, 6), message(7, { requestId: 'mine', text: 'sent' })],
    'sent 6 5 4',
  ],
])('the newest page keeps or brings %s', (_, now, asked, page, texts) => {
  expect(textsOf(renew(now, asked, page))).toBe(texts);
});

test('a page that reaches what is known leaves what is older, and one that does not leaves no gap', () => {
  const joined = renew(long, long, range(13, 12 + PAGE));
  expect(textsOf(joined)).toMatch(/^42 .* 13 12 11 10 9 8$/);
  expect(joined.hasOlder).toBe(false);
  const apart = renew(long, long, range(90, 89 + PAGE));
  expect(textsOf(apart)).toMatch(/^119 .* 91 90$/);
  expect(apart.hasOlder).toBe(true);
  expect(renew(long, long, range(11, 10 + PAGE)).messages).toEqual(long.messages);
});
