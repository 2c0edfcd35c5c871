import { type ChatChannel, type ChatClient, ChatError, type ChatEvents, type ChatMessage } from '@/platform/chat/types';
import { createConversation } from './createConversation';

const LOST = new ChatError(800120, 'no answer');
const ME = { userId: 'me', nickname: '' };

const message = (id: number, fields: Partial<ChatMessage> = {}) =>
  ({
    id,
    requestId: '',
    channelUrl: 'room',
    text: `${id}`,
    createdAt: id,
    status: 'succeeded',
    ...fields,
  }) as ChatMessage;

type Line = { state: 'fine' | 'loses answers' | 'deaf' };

/** A service that does its work and then may lose the answer, or may not hear at all. */
const open = async (line: Line) => {
  let kept = [message(1, { sender: ME }), message(2)];
  let events: ChatEvents = {};
  const write = async <Answer>(work: () => Answer) => {
    if (line.state === 'deaf') throw LOST;
    const answer = work();
    if (line.state === 'loses answers') throw LOST;
    return answer;
  };
  const client = {
    userId: 'me',
    listen: (next) => {
      events = next;
      return () => {};
    },
    readMessages: async (_, from) => {
      if (line.state === 'deaf') throw LOST;
      return 'after' in from
        ? kept.filter(({ createdAt }) => createdAt > from.after)
        : kept.filter(({ createdAt }) => createdAt < from.before).slice(-from.limit);
    },
    sendText: (_, text, onPending) => {
      const mine = { requestId: text, text, sender: ME };
      onPending(message(0, { ...mine, status: 'pending' }));
      return write(() => {
        const sent = message(9, mine);
        kept.push(sent);
        return sent;
      });
    },
    updateText: ({ id }, text) =>
      write(() => {
        const changed = message(id, { text });
        kept = kept.map((other) => (other.id === id ? changed : other));
        return changed;
      }),
    deleteMessage: ({ id }) =>
      write(() => {
        kept = kept.filter((other) => other.id !== id);
      }),
  } as Partial<ChatClient> as ChatClient;
  const conversation = createConversation(client, { url: 'room' } as ChatChannel);
  while (conversation.read().isLoading) await null;
  return {
    conversation,
    reconnect: () => events.onReconnected?.(),
    say: (text: string) => kept.push(message(3, { text })),
  };
};

test.each<[what: string, state: 'loses answers' | 'deaf', outcome: string, texts: string]>([
  ['lost answers are no failures', 'loses answers', 'fulfilled fulfilled fulfilled', 'new:succeeded changed:succeeded'],
  ['what nobody heard has failed', 'deaf', 'rejected rejected rejected', 'new:failed 2:succeeded 1:succeeded'],
])('%s', async (_, state, outcome, texts) => {
  const line: Line = { state: 'fine' };
  const { conversation } = await open(line);
  line.state = state;
  const outcomes = await Promise.allSettled([
    conversation.sendText('new'),
    conversation.edit(message(1), 'changed'),
    conversation.remove(message(2)),
  ]);
  expect(outcomes.map(({ status }) => status).join(' ')).toBe(outcome);
  expect(
    conversation
      .read()
      .messages.map(({ text, status }) => `${text}:${status}`)
      .join(' '),
  ).toBe(texts);
});

test('what came while the line was broken is heard once the service answers again', async () => {
  jest.useFakeTimers();
  const line: Line = { state: 'fine' };
  const { conversation, reconnect, say } = await open(line);
  const heard: string[] = [];
  conversation.listen({ onReceived: ({ text }) => heard.push(text) });
  say('the answer');
  line.state = 'deaf';
  reconnect();
  await jest.advanceTimersByTimeAsync(100);
  expect(heard).toEqual([]);
  line.state = 'fine';
  await jest.advanceTimersByTimeAsync(5000);
  expect(heard).toEqual(['the answer']);
});
