import { formatDuration } from '@/base/time/formatDuration';
import type { ChatMessage } from '@/platform/chat/types';
import { bubbleKindOf } from '../bubbles/bubbleKind';
import { formatFileSize } from '../bubbles/formatFileSize';
import { choicesFor } from './messageChoices';

const file = (type: string, name = 'a'): Pick<ChatMessage, 'kind' | 'file'> => ({
  kind: 'file',
  file: { type, name, url: '', plainUrl: '', size: 1, thumbnails: [] },
});

const message = (fields: Partial<ChatMessage>) =>
  ({
    kind: 'user',
    text: 'text',
    status: 'succeeded',
    senderId: 'other',
    ...fields,
  }) as ChatMessage;
const own = { senderId: 'me' };

test.each<[what: string, message: Partial<ChatMessage>, choices: string]>([
  ['the user’s own message', own, 'copy edit delete'],
  ['somebody else’s message', {}, 'copy'],
  ['an answer that is still being streamed', { text: '{"streaming_url":"https://answers.test/1"}' }, ''],
  ['the user’s own file', { ...own, ...file('image/png') }, 'save delete'],
  ['somebody else’s file', file('application/pdf'), 'save'],
  ['somebody else’s voice message', file('audio/m4a;sbu_type=voice'), ''],
  ['a pending message', { ...own, status: 'pending' }, ''],
  ['a failed message', { ...own, status: 'failed' }, 'resend remove'],
  ['a message of the service', { kind: 'admin', senderId: undefined }, ''],
])('offers the actions for %s', (_, fields, choices) => {
  expect(choicesFor(message(fields), 'me').join(' ')).toBe(choices);
});

test('recognizes the kinds of files, and formats sizes and durations', () => {
  const kinds = [file('image/png'), file('', 'b.JPG'), file('video/mp4'), file('audio/mp3'), file('', 'c.pdf')];
  expect(kinds.map(bubbleKindOf)).toEqual(['picture', 'picture', 'video', 'file', 'file']);
  expect([0, 1023, 1024, 1536, 1_048_576, 2 ** 41].map(formatFileSize).join()).toBe(
    '0 B,1023 B,1 KB,1.5 KB,1 MB,2048 GB',
  );
  expect([0, 65_000, 59_999].map(formatDuration)).toEqual(['0:00', '1:05', '0:59']);
});
