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
  pendingAnswer: wait(5),
};
const withAgent: Replies = { ...initialReplies, isAgentMode: true, lastOwnId: 5 };
const received = (id: number, fields?: Partial<ChatMessage>, userId = 'bot'): ReplyEvent => ({
  ...of,
  type: 'received',
  message: message(id, userId, fields),
});

/** The flags that are set and the message that waits for an answer, as text. */
const formatState = ({ showTypingIndicator, isAiGenerating, isAgentMode, pendingAnswer: waits }: Replies) =>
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
    'a question whose answer arrived before its confirmation',
    repliesReducer(initialReplies, received(6, BY_ASSISTANT)),
    { ...of, type: 'sent', message: message(5, 'me') },
    '',
  ],
  ['a question to a human agent', withAgent, { ...of, type: 'sent', message: message(6, 'me') }, 'agent'],
  ['a stop command', asked, { ...of, type: 'sent', message: message(6, 'me', { text: STOP_COMMAND }) }, ''],
  ['an answer of the assistant', asked, received(6, BY_ASSISTANT), ''],
  ['an answer of a human agent', asked, received(6), 'agent'],
  ['an answer to an earlier question', asked, received(4, BY_ASSISTANT), 'typing stoppable waits 5'],
  ['the start of a streamed answer', asked, received(6, STREAM), 'typing stoppable waits 5'],
  ['a message of another member', asked, received(6, {}, 'somebody'), 'typing stoppable waits 5'],
  ['the end of a streamed answer', asked, { type: 'finished', messageId: 6 }, ''],
  [
    'the end of an earlier streamed answer, which is read again',
    asked,
    { type: 'finished', messageId: 4 },
    'typing stoppable waits 5',
  ],
  [
    'an updated answer',
    asked,
    { type: 'updated', message: message(6, 'bot', BY_ASSISTANT), botUserId: 'bot' },
    'typing waits 5',
  ],
  [
    'editing the question',
    asked,
    { type: 'updated', message: message(5, 'me'), botUserId: 'bot' },
    'typing stoppable waits 5',
  ],
  ['deleting the answer', asked, { type: 'removed', message: message(6, 'bot', STREAM), botUserId: 'bot' }, ''],
  [
    'deleting an earlier answer',
    asked,
    { type: 'removed', message: message(4, 'bot'), botUserId: 'bot' },
    'typing stoppable waits 5',
  ],
  ['a timeout', asked, { type: 'timedOut' }, ''],
  [
    'reopening the chat with an open question',
    initialReplies,
    { ...of, type: 'opened', last: message(5, 'me'), pendingAnswer: wait(5, 30_000) },
    'typing waits 5',
  ],
  [
    'reopening the chat with an answered question',
    initialReplies,
    { ...of, type: 'opened', last: message(6, 'bot'), pendingAnswer: wait(5, 30_000) },
    '',
  ],
  [
    'reopening the chat after the timeout',
    initialReplies,
    { ...of, type: 'opened', last: message(5, 'me'), pendingAnswer: wait(5, ANSWER_TIMEOUT_MS + 1) },
    '',
  ],
  [
    'reading the stored question after a new one was asked',
    asked,
    { ...of, type: 'opened', last: message(4, 'bot'), pendingAnswer: wait(0, NOW) },
    'typing stoppable waits 5',
  ],
  [
    'opening an empty chat',
    initialReplies,
    { ...of, type: 'opened', last: undefined, pendingAnswer: wait(0, NOW) },
    '',
  ],
])('updates the state after %s', (_, before, event, after) => {
  expect(formatState(repliesReducer(before, event))).toBe(after);
});
