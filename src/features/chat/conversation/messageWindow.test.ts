import type { ChatMessage } from '@/platform/chat/types';
import {
  addNewer,
  addOlder,
  change,
  drop,
  emptyWindow,
  type MessageWindow,
  PAGE,
  showNewest,
  take,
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
  sender: { userId: 'somebody', nickname: '' },
  file: undefined,
  voiceDuration: undefined,
  ...fields,
});

const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => message(from + index));
const pending = message(0, { requestId: 'mine', text: 'mine', status: 'pending', createdAt: 1 });
const textsOf = ({ messages }: MessageWindow) => messages.map(({ text }) => text).join(' ');
const open = showNewest(emptyWindow, range(4, 6));

test.each<[what: string, window: MessageWindow, texts: string]>([
  ['the newest stand first', open, '6 5 4'],
  ['older ones join at the end, also when a page overlaps', addOlder(open, range(2, 4)), '6 5 4 3 2'],
  ['what is on its way stands before all, whatever the phone’s clock says', take(open, pending), 'mine 6 5 4'],
  [
    'it takes its place once the service has it',
    take(take(open, pending), message(7, { requestId: 'mine', text: 'sent' })),
    'sent 6 5 4',
  ],
  ['what the service sends twice is shown once', take(take(open, message(7)), message(7)), '7 6 5 4'],
  ['a late message finds its place', take(take(open, message(9)), message(8)), '9 8 6 5 4'],
  ['a change of what is not loaded adds nothing', change(open, message(2, { text: 'new' })), '6 5 4'],
  ['a change replaces', change(open, message(5, { text: 'new' })), '6 new 4'],
  ['a removed one leaves', drop(open, message(5)), '6 4'],
  ['a failed one can be removed', drop(take(open, { ...pending, status: 'failed' }), pending), '6 5 4'],
  ['what is not sent outlives a fresh start', showNewest(take(open, pending), range(8, 9)), 'mine 9 8'],
  ['so does what came meanwhile', showNewest(take(open, message(9)), range(5, 8)), '9 8 7 6 5'],
])('%s', (_, window, texts) => {
  expect(textsOf(window)).toBe(texts);
});

test('past the end of what is loaded nothing arrives, or there would be a gap', () => {
  const back = addNewer({ ...open, hasNewer: true }, range(7, 6 + PAGE));
  expect(back.hasNewer).toBe(true);
  expect(take(back, message(90))).toBe(back);
  expect(textsOf(take(back, pending))).toMatch(/^mine 36 /);
  expect(addNewer(back, range(37, 40)).hasNewer).toBe(false);
});
