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
  ['own words', own, 'copy edit delete'],
  ['an answer', {}, 'copy'],
  ['an answer that is still being written', { text: '{"streaming_url":"https://answers.test/1"}' }, ''],
  ['an own file', { ...own, ...file('image/png') }, 'save delete'],
  ['somebody’s file', file('application/pdf'), 'save'],
  ['a voice', file('audio/m4a;sbu_type=voice'), ''],
  ['what is on its way', { ...own, status: 'pending' }, ''],
  ['what could not be sent', { ...own, status: 'failed' }, 'resend remove'],
  ['a note of the service', { kind: 'admin', senderId: undefined }, ''],
])('%s offers', (_, fields, choices) => {
  expect(choicesFor(message(fields), 'me').join(' ')).toBe(choices);
});

test('files are drawn as what they are, and their size and length written', () => {
  const kinds = [file('image/png'), file('', 'b.JPG'), file('video/mp4'), file('audio/mp3'), file('', 'c.pdf')];
  expect(kinds.map(bubbleKindOf)).toEqual(['picture', 'picture', 'video', 'file', 'file']);
  expect([0, 1023, 1024, 1536, 1_048_576, 2 ** 41].map(formatFileSize).join()).toBe(
    '0 B,1023 B,1 KB,1.5 KB,1 MB,2048 GB',
  );
  expect([0, 65_000, 59_999].map(formatDuration)).toEqual(['0:00', '1:05', '0:59']);
});
