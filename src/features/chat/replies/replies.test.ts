import type { ChatMessage } from '@/platform/chat/types';
import {
  ANSWER_TIMEOUT_MS,
  initialReplies,
  type PendingAnswer,
  type Replies,
  type ReplyEvent,
  repliesReducer,
} from './replies';
import { STOP_COMMAND } from './streamedAnswer';

const NOW = 1_000_000;
const of = { botUserId: 'bot', now: NOW };
const message = (id: number, userId: string, fields: Partial<ChatMessage> = {}) =>
  ({ id, text: 'text', data: '', senderId: userId, ...fields }) as ChatMessage;
const BY_ASSISTANT = { data: '{"original_qiscus_sender":"unknown_agent"}' };
const STREAM = { text: '{"streaming_url":"https://answers.test/1"}', ...BY_ASSISTANT };

const wait = (messageId: number, age = 0): PendingAnswer => ({ isTyping: true, messageId, timestamp: NOW - age });
const asked: Replies = {
  ...initialReplies,
  showTypingIndicator: true,
  isAiGenerating: true,
  lastOwnId: 5,
  wait: wait(5),
};
const withAgent: Replies = { ...initialReplies, isAgentMode: true, lastOwnId: 5 };
const received = (id: number, fields?: Partial<ChatMessage>, userId = 'bot'): ReplyEvent => ({
  ...of,
  type: 'received',
  message: message(id, userId, fields),
});

/** The flags that are set and the message that waits for an answer, as text. */
const tell = ({ showTypingIndicator, isAiGenerating, isAgentMode, wait: waits }: Replies) =>
  [
    showTypingIndicator && 'typing',
    isAiGenerating && 'stoppable',
    isAgentMode && 'agent',
    waits && `waits ${waits.messageId}`,
  ]
    .filter(Boolean)
    .join(' ');

test.each<[what: string, before: Replies, event: ReplyEvent, after: string]>([
  ['a question', initialReplies, { ...of, type: 'sent', message: message(5, 'me') }, 'typing stoppable waits 5'],
  [
    'a question whose answer was quicker than its receipt',
    repliesReducer(initialReplies, received(6, BY_ASSISTANT)),
    { ...of, type: 'sent', message: message(5, 'me') },
    '',
  ],
  ['a question to a person of the team', withAgent, { ...of, type: 'sent', message: message(6, 'me') }, 'agent'],
  ['a call to stop', asked, { ...of, type: 'sent', message: message(6, 'me', { text: STOP_COMMAND }) }, ''],
  ['the answer', asked, received(6, BY_ASSISTANT), ''],
  ['the answer of a person', asked, received(6), 'agent'],
  ['an answer to something older', asked, received(4, BY_ASSISTANT), 'typing stoppable waits 5'],
  ['an answer that is still being written', asked, received(6, STREAM), 'typing stoppable waits 5'],
  ['a word from some other member', asked, received(6, {}, 'somebody'), 'typing stoppable waits 5'],
  ['the end of a streamed answer', asked, { type: 'finished', messageId: 6 }, ''],
  ['an older answer, read once more', asked, { type: 'finished', messageId: 4 }, 'typing stoppable waits 5'],
  ['a changed answer', asked, { type: 'updated', message: message(6, 'bot', BY_ASSISTANT) }, 'typing waits 5'],
  [
    'an answer that is taken back',
    asked,
    { type: 'removed', message: message(6, 'bot', STREAM), botUserId: 'bot' },
    '',
  ],
  [
    'an older answer that is taken back',
    asked,
    { type: 'removed', message: message(4, 'bot'), botUserId: 'bot' },
    'typing stoppable waits 5',
  ],
  ['no answer for too long', asked, { type: 'late' }, ''],
  [
    'coming back to an open question',
    initialReplies,
    { ...of, type: 'opened', last: message(5, 'me'), wait: wait(5, 30_000) },
    'typing waits 5',
  ],
  [
    'coming back to its answer',
    initialReplies,
    { ...of, type: 'opened', last: message(6, 'bot'), wait: wait(5, 30_000) },
    '',
  ],
  [
    'coming back much later',
    initialReplies,
    { ...of, type: 'opened', last: message(5, 'me'), wait: wait(5, ANSWER_TIMEOUT_MS + 1) },
    '',
  ],
  [
    'coming back and asking before the phone remembers',
    asked,
    { ...of, type: 'opened', last: message(4, 'bot'), wait: wait(0, NOW) },
    'typing stoppable waits 5',
  ],
  ['coming back to nothing', initialReplies, { ...of, type: 'opened', last: undefined, wait: wait(0, NOW) }, ''],
])('after %s', (_, before, event, after) => {
  expect(tell(repliesReducer(before, event))).toBe(after);
});
