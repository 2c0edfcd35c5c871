/*
 * Runs `createConversation` against a fake service in memory. Each test opens a chat with `open`,
 * switches the state of its `Line` to break or mend the connection, and compares the resulting
 * messages, events or rejections. Retries wait for a timer, so the tests move a fake clock past
 * the 3000 ms.
 */
import { type ChatChannel, type ChatClient, ChatError, type ChatEvents, type ChatMessage } from '@/platform/chat/types';
import { createConversation } from './createConversation';

/**
 * Outlives a single `open`, so a second opening in the same test finds what the first one stored.
 * Jest lets the factory below use an outer variable only because its name starts with "mock".
 */
const mockStored = new Map<string, string>();
jest.mock('@/platform/storage/fastKeyValueStore', () => ({
  fastKeyValueStore: {
    getString: (key: string) => mockStored.get(key),
    set: (key: string, value: string) => mockStored.set(key, value),
  },
}));
// Unsent messages left in the storage would otherwise show up in the next test's chat.
beforeEach(() => {
  mockStored.clear();
  jest.useFakeTimers();
});

const LOST = new ChatError(800120, 'no answer');
const ME = 'me';

/**
 * The id is also the time and the text, so a higher id is newer. Without a `senderId`, a message
 * counts as somebody else's and is reported as received.
 */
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

/**
 * An object, not a plain string: the fake service reads `state` at each request, so a test can
 * change it after opening.
 */
type Line = { state: 'fine' | 'loses answers' | 'mute' | 'deaf' };

/**
 * A fake service. "loses answers": it does the work, but the response is lost. "mute": reading fails, too. "deaf": no request
 * arrives.
 */
const open = async (line: Line) => {
  // Oldest first, the order in which the service returns a page.
  let kept = [message(1, { senderId: ME }), message(2)];
  let events: ChatEvents = {};
  // The order of the checks matters: "deaf" throws before `work`, so `kept` is unchanged, while
  // the other two throw after it, when the change is already made.
  const write = async <Answer>(work: () => Answer) => {
    if (line.state === 'deaf') throw LOST;
    const answer = work();
    if (line.state !== 'fine') throw LOST;
    return answer;
  };
  // Has only what these tests reach. A test that sends a file or sets typing must add that method
  // first.
  const client = {
    userId: 'me',
    listen: (next) => {
      events = next;
      return () => {};
    },
    // The chat is opened without `isFrozen`, so finding it true later shows that catching up
    // replaced the channel.
    getChannel: async () => ({ url: 'room', isFrozen: true }) as ChatChannel,
    fetchMessages: async (_, { before, limit }) => {
      if (line.state === 'deaf' || line.state === 'mute') throw LOST;
      // The newest `limit` messages before that time. To look up message 2, the conversation asks
      // for one before 3; if 2 is deleted, it gets 1 and sees that the id differs.
      return kept.filter(({ createdAt }) => createdAt < before).slice(-limit);
    },
    sendText: (_, text, onPending) => {
      const mine = { requestId: text, text, senderId: ME };
      // Called before the line can fail, so there is a pending message even on a "deaf" line. The
      // shared `requestId` later ties the sent one to it.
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
  // The spy still calls the fake method, and only counts.
  const sendText = jest.spyOn(client, 'sendText');
  const conversation = createConversation(client, { url: 'room' } as ChatChannel);
  // Waits by microtasks, as the timers are faked. It ends on a "deaf" line too: after the failed
  // first load, `catchUp` sets a timer for its retry and returns.
  while (conversation.getState().isLoading) await null;
  return {
    conversation,
    sendText,
    reconnect: () => events.onReconnected?.(),
    /** Sets the texts of messages on the service, by id; `undefined` deletes one. */
    say: (texts: Record<number, string | undefined>) => {
      const others = kept.filter(({ id }) => !(id in texts));
      const said = Object.entries(texts).flatMap(([id, text]) => (text ? message(Number(id), { text }) : []));
      kept = [...others, ...said];
    },
  };
};

test.each<[what: string, state: 'loses answers' | 'deaf', outcome: string, texts: string]>([
  [
    'succeeds if only the responses are lost',
    'loses answers',
    'fulfilled fulfilled fulfilled',
    'new:succeeded changed:succeeded',
  ],
  ['fails if no request arrives', 'deaf', 'rejected rejected rejected', 'new:failed 2:succeeded 1:succeeded'],
])('%s', async (_, state, outcome, texts) => {
  const line: Line = { state: 'fine' };
  const { conversation } = await open(line);
  line.state = state;
  // With lost responses, each action reads the messages again and finds its work done: "new" is
  // there, 1 has the new text, 2 is gone. On a "deaf" line that reading fails too, so all three
  // reject.
  const outcomes = await Promise.allSettled([
    conversation.sendText('new'),
    conversation.edit(message(1), 'changed'),
    conversation.remove(message(2)),
  ]);
  expect(outcomes.map(({ status }) => status).join(' ')).toBe(outcome);
  expect(
    conversation
      .getState()
      .messages.map(({ text, status }) => `${text}:${status}`)
      .join(' '),
  ).toBe(texts);
});

test('loads the messages once the service responds, if the chat was opened offline', async () => {
  const line: Line = { state: 'deaf' };
  const { conversation } = await open(line);
  expect(conversation.getState()).toMatchObject({ messages: [], hasHistory: false });
  line.state = 'fine';
  // Passes the one retry at 3000 ms.
  await jest.advanceTimersByTimeAsync(5000);
  expect(conversation.getState()).toMatchObject({ messages: [{ id: 2 }, { id: 1 }], hasHistory: true });
});

test('reports the changes that were missed during a lost connection', async () => {
  const line: Line = { state: 'fine' };
  const { conversation, reconnect, say } = await open(line);
  const reported: string[] = [];
  const record = (event: string) => (changed: ChatMessage) => reported.push(`${event} ${changed.text}`);
  conversation.listen({ onReceived: record('received'), onUpdated: record('updated'), onRemoved: record('removed') });
  // The service still has "2" as the text. The pages read later must not undo this or report it as
  // an update.
  conversation.fillIn(2, 'in words');
  say({ 1: undefined, 3: 'the answer', 4: 'another' });
  line.state = 'deaf';
  reconnect();
  // Well before the retry at 3000 ms, so the failed attempt has reported nothing.
  await jest.advanceTimersByTimeAsync(100);
  expect(reported).toEqual([]);
  line.state = 'fine';
  await jest.advanceTimersByTimeAsync(5000);
  // Received messages are reported oldest first, and removals after them.
  expect(reported).toEqual(['received the answer', 'received another', 'removed 1']);
  say({ 4: 'better' });
  reconnect();
  await jest.advanceTimersByTimeAsync(100);
  expect(reported.slice(3)).toEqual(['updated better']);
  expect(conversation.getState().messages.map(({ text }) => text)).toEqual(['better', 'the answer', 'in words']);
  expect(conversation.getState().channel.isFrozen).toBe(true);
});

test('marks a failed message as sent once the service is found to have it', async () => {
  const line: Line = { state: 'fine' };
  const { conversation } = await open(line);
  // The service stores the message, but the check whether it arrived fails as well, so the sending
  // rejects for now.
  line.state = 'mute';
  await expect(conversation.sendText('new')).rejects.toThrow();
  const read = () => conversation.getState().messages.map(({ text, status }) => `${text} ${status}`)[0];
  expect(read()).toBe('new failed');
  line.state = 'fine';
  await jest.advanceTimersByTimeAsync(5000);
  expect(read()).toBe('new succeeded');
});

test('keeps unsent messages for the next opening of the chat, until they are cleared', async () => {
  const line: Line = { state: 'fine' };
  const first = await open(line);
  line.state = 'deaf';
  await expect(first.conversation.sendText('new')).rejects.toThrow();
  line.state = 'fine';
  // This service starts afresh with messages 1 and 2, so "new" can only come from the storage.
  const { conversation } = await open(line);
  const [unsent] = conversation.getState().messages;
  expect(unsent).toMatchObject({ text: 'new', status: 'failed' });
  conversation.clearUnsent();
  expect((await open(line)).conversation.getState().messages).toHaveLength(2);
});

test('resends a failed message only if the service doesn’t have it', async () => {
  const line: Line = { state: 'fine' };
  const { conversation, sendText } = await open(line);
  line.state = 'deaf';
  await expect(conversation.sendText('new')).rejects.toThrow();
  line.state = 'fine';
  const [failed] = conversation.getState().messages as [ChatMessage];
  await conversation.resend(failed);
  // The same stale object again: this time the service has the message, so nothing is sent. The
  // two calls are the first attempt and the first resend.
  await conversation.resend(failed);
  expect(sendText).toHaveBeenCalledTimes(2);
  expect(conversation.getState().messages.map(({ text, status }) => `${text} ${status}`)[0]).toBe('new succeeded');
});
