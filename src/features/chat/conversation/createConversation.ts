import { type ChatChannel, type ChatClient, type ChatMessage, isTooLarge } from '@/platform/chat/types';
import { reportError } from '@/platform/errorReports/reportError';
import { deleteSoon } from '@/platform/files/lendFile';
import { createListeners } from '@/platform/listeners/createListeners';
import { STOP } from '../replies/streamedAnswer';
import type { Conversation, ConversationEvents, Talk } from './Conversation';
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

/** After this time, in milliseconds, what could not be read is asked for again. */
const PAUSE = 3000;

type Told = { [Name in keyof ConversationEvents]-?: { name: Name; message: ChatMessage } }[keyof ConversationEvents];

/** Opens a channel: reads its newest messages and follows what happens there until it is ended. */
export const createConversation = (client: ChatClient, { url, ...opened }: ChatChannel): Conversation => {
  let talk: Talk = { ...emptyWindow, channel: { url, ...opened }, isLoading: true };
  const changes = createListeners<void>();
  const listeners = createListeners<Told>();
  const reading = new Set<string>();
  let hasEnded = false;

  const set = (next: Partial<Talk>) => {
    talk = { ...talk, ...next };
    changes.tell();
  };
  const update = (next: (window: MessageWindow) => MessageWindow) => set(next(talk));

  /** One request a direction at a time: lists ask again and again while they are pulled. */
  const readOnce = async <Result>(direction: string, read: () => Promise<Result>) => {
    if (reading.has(direction)) return;
    reading.add(direction);
    try {
      return await read();
    } finally {
      reading.delete(direction);
    }
  };

  const readPage = () => client.readMessages(url, { before: Number.MAX_SAFE_INTEGER, limit: PAGE });
  const readNewest = async () => {
    const newest = await readPage();
    update((known) => showNewest(known, newest));
  };
  const findLast = () => talk.messages.find(({ status }) => status === 'succeeded');
  const readNewer = (last = findLast()) =>
    readOnce('newer', async () => {
      if (!last) {
        await readNewest();
        return [];
      }
      const newer = await client.readMessages(url, { after: last.createdAt, limit: PAGE });
      update((known) => addNewer(known, newer));
      return newer;
    });

  /** What came while the line was broken. Whoever waits for an answer must hear of it. */
  const catchUp = async (last = findLast()) => {
    if (talk.hasNewer || hasEnded) return;
    try {
      const missed = (await readNewer(last)) ?? [];
      for (const message of missed.filter(({ sender }) => sender?.userId !== client.userId)) {
        listeners.tell({ name: 'onHeard', message });
        listeners.tell({ name: 'onReceived', message });
      }
    } catch (error) {
      reportError(error);
      setTimeout(() => catchUp(last), PAUSE);
    }
  };

  const stopListening = client.listen({
    onReceived: (message) => {
      listeners.tell({ name: 'onHeard', message });
      if (message.channelUrl !== url) return;
      update((known) => take(known, message));
      listeners.tell({ name: 'onReceived', message });
    },
    onUpdated: (message) => {
      if (message.channelUrl !== url) return;
      update((known) => change(known, message));
      listeners.tell({ name: 'onUpdated', message });
    },
    onDeleted: (channelUrl, id) => {
      if (channelUrl === url) update((known) => drop(known, { id, requestId: '' }));
    },
    onChannelChanged: (channel) => {
      if (channel.url === url) set({ channel });
    },
    onReconnected: () => catchUp(),
  });
  readNewest()
    .catch(reportError)
    .finally(() => set({ isLoading: false }));

  const deliver = async (
    send: (onPending: (message: ChatMessage) => void) => Promise<ChatMessage>,
    tell: typeof listeners.tell = listeners.tell,
  ) => {
    let pending: ChatMessage | undefined;
    const sent = await send((message) => {
      pending = message;
      update((known) => take(known, message));
      tell({ name: 'onSending', message });
    }).catch(async (error) => {
      if (!pending) throw error;
      // Only the answer may have been lost.
      const { requestId } = pending;
      const newest = await readPage().catch(reportError);
      const arrived = newest?.find((message) => message.requestId === requestId);
      if (arrived) return arrived;
      const failed: ChatMessage = { ...pending, status: 'failed' };
      // A call to stop that nobody heard leaves the answer where it is; what is too large won't get smaller.
      const isOver = failed.text === STOP || isTooLarge(error);
      update((known) => (isOver ? drop(known, failed) : take(known, failed)));
      throw error;
    });
    update((known) => take(known, sent));
    if (pending?.file) deleteSoon(pending.file.url);
    tell({ name: 'onSent', message: sent });
    return sent;
  };

  /** What the service has of a message now. */
  const readAgain = async ({ id, createdAt }: ChatMessage) => {
    const [known] = await client.readMessages(url, { before: createdAt + 1, limit: 1 });
    return known?.id === id ? known : undefined;
  };

  return {
    url,
    userId: client.userId ?? '',
    read: () => talk,
    onChange: changes.add,
    listen: (events) => listeners.add(({ name, message }) => events[name]?.(message)),
    end: () => {
      hasEnded = true;
      stopListening();
    },

    readOlder: () =>
      readOnce('older', async () => {
        const oldest = talk.messages.findLast(({ createdAt }) => createdAt > 0);
        if (!talk.hasOlder) return;
        // The first page never came.
        if (oldest?.status !== 'succeeded') return readNewest();
        const older = await client.readMessages(url, { before: oldest.createdAt, limit: PAGE });
        update((known) => addOlder(known, older));
      }),
    readNewer: async () => {
      if (talk.hasNewer) await readNewer();
    },
    showNewest: readNewest,

    sendText: (text) => deliver((onPending) => client.sendText(url, text, onPending)),
    sendFile: (file) => deliver((onPending) => client.sendFile(url, file, onPending)),
    sendGivenFile: (file) =>
      deliver(
        (onPending) => client.sendFile(url, file, onPending),
        () => {},
      ),
    resend: (message) => deliver((onPending) => client.resend(message, onPending)),
    edit: async (message, text) => {
      const changed = await client.updateText(message, text).catch(async (error) => {
        const known = await readAgain(message);
        if (known?.text !== text) throw error;
        return known;
      });
      update((known) => change(known, changed));
    },
    remove: async (message) => {
      // What the service never had is only taken away here.
      if (message.id) {
        await client.deleteMessage(message).catch(async (error) => {
          if (await readAgain(message)) throw error;
        });
      }
      update((known) => drop(known, message));
    },
    setTyping: (isTyping) => client.setTyping(url, isTyping),
    fillIn: (id, text) => {
      const message = talk.messages.find((other) => other.id === id);
      if (message) update((known) => change(known, { ...message, text }));
    },
  };
};
