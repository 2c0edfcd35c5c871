import { type ChatChannel, type ChatClient, type ChatMessage, isFileTooLarge } from '@/platform/chat/types';
import { reportError } from '@/platform/errorReports/reportError';
import { deleteSoon } from '@/platform/files/withTempFile';
import { createListeners } from '@/platform/listeners/createListeners';
import { STOP_COMMAND } from '../replies/streamedAnswer';
import type { Conversation, ConversationEvents, ConversationState } from './Conversation';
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
import { readUnsent, saveUnsent } from './unsent';

const RETRY_AFTER_MS = 3000;

type ConversationEvent = { name: keyof ConversationEvents; message: ChatMessage };

/** Opens a channel: loads its newest messages, and follows what happens there until `end` is called. */
export const createConversation = (client: ChatClient, { url, ...opened }: ChatChannel): Conversation => {
  let state: ConversationState = {
    ...emptyWindow,
    messages: readUnsent(url),
    channel: { url, ...opened },
    isLoading: true,
    hasHistory: false,
  };
  const changes = createListeners<void>();
  const listeners = createListeners<ConversationEvent>();
  const notify = (name: ConversationEvent['name'], message: ChatMessage) => listeners.notify({ name, message });
  /** The texts of completed streamed answers, by the text that the service still has for their message. */
  const fullTexts = new Map<string, string>();
  let isReadingOlder = false;
  let catchUps = 0;
  let isEnded = false;

  const set = (next: Partial<ConversationState>) => {
    const before = state.messages;
    state = { ...state, ...next };
    saveUnsent(url, state.messages, before);
    changes.notify();
  };
  const update = (next: (window: MessageWindow) => MessageWindow) => set(next(state));

  const withFullText = (message: ChatMessage) => ({ ...message, text: fullTexts.get(message.text) ?? message.text });
  const fetchBefore = async (before: number) =>
    (await client.fetchMessages(url, { before, limit: PAGE_SIZE })).map(withFullText);

  /** Notifies the listeners of a page's changes: it may have the answer that they are waiting for. */
  const notifyChanges = (before: readonly ChatMessage[]) => {
    const { messages } = state;
    for (const message of messages.toReversed()) {
      if (before.includes(message) || message.senderId === client.userId) continue;
      if (before.some(({ id }) => id === message.id)) notify('onUpdated', message);
      else {
        notify('onReceivedAnywhere', message);
        notify('onReceived', message);
      }
    }
    for (const message of before) {
      if (message.id && !messages.some(({ id }) => id === message.id)) notify('onRemoved', message);
    }
  };

  /** The first page is history. The listeners are notified only of the changes in later ones. */
  const fetchNewest = async () => {
    const asked = state;
    const page = await fetchBefore(Number.MAX_SAFE_INTEGER);
    const { messages: before, hasHistory } = state;
    set({ ...mergeNewestPage(state, asked, page), hasHistory: true });
    if (hasHistory) notifyChanges(before);
  };

  /** Reads the newest page again after a lost connection: messages may have been added, changed or deleted. */
  const catchUp = async () => {
    catchUps += 1;
    const turn = catchUps;
    const { channel } = state;
    try {
      const [present] = await Promise.all([client.getChannel(url), fetchNewest()]);
      if (state.channel === channel) set({ channel: present });
    } catch (error) {
      reportError(error);
      setTimeout(() => !isEnded && turn === catchUps && catchUp(), RETRY_AFTER_MS);
    }
  };

  const stopListening = client.listen({
    onReceived: (message) => {
      notify('onReceivedAnywhere', message);
      if (message.channelUrl !== url) return;
      update((known) => addMessage(known, message));
      notify('onReceived', message);
    },
    onUpdated: (message) => {
      if (message.channelUrl !== url) return;
      update((known) => replaceMessage(known, withFullText(message)));
      notify('onUpdated', message);
    },
    onDeleted: (channelUrl, id) => {
      const message = channelUrl === url && state.messages.find((other) => other.id === id);
      if (!message) return;
      update((known) => removeMessage(known, message));
      notify('onRemoved', message);
    },
    onChannelChanged: (channel) => {
      if (channel.url === url) set({ channel });
    },
    onReconnected: () => catchUp(),
  });
  fetchNewest()
    .catch((error) => {
      reportError(error);
      return catchUp();
    })
    .finally(() => set({ isLoading: false }));

  type Delivery = {
    /** The listeners aren't notified. */
    isQuiet?: boolean;
    /** The message that couldn't be sent before. The new one replaces it. */
    failed?: ChatMessage;
  };
  const findArrived = ({ requestId }: ChatMessage) =>
    state.messages.find((message) => message.requestId === requestId && message.status === 'succeeded');
  const deliver = async (
    send: (onPending: (message: ChatMessage) => void) => Promise<ChatMessage>,
    { isQuiet, failed: last }: Delivery = {},
  ) => {
    let pending: ChatMessage | undefined;
    const sent = await send((message) => {
      pending = message;
      update((known) => addMessage(last ? removeMessage(known, last) : known, message));
      if (!isQuiet) notify('onSending', message);
    }).catch(async (error) => {
      if (!pending) throw error;
      // The message may have arrived, and only the response been lost. If that can't be checked now, `catchUp` corrects it later.
      await fetchNewest().catch(catchUp);
      const arrived = findArrived(pending);
      if (arrived) return arrived;
      const failed: ChatMessage = { ...pending, status: 'failed' };
      // Neither a failed stop command nor a file that is too large can be sent again.
      const isOver = failed.text === STOP_COMMAND || isFileTooLarge(error);
      update((window) => (isOver ? removeMessage(window, failed) : replaceMessage(window, failed)));
      throw error;
    });
    update((known) => addMessage(known, sent));
    if (pending?.file) deleteSoon(pending.file.url);
    if (!isQuiet) notify('onSent', sent);
    return sent;
  };

  /** The message as the service has it now; `undefined` if it was deleted. */
  const fetchCurrent = async ({ id, createdAt }: ChatMessage) => {
    const [known] = await client.fetchMessages(url, { before: createdAt + 1, limit: 1 });
    return known?.id === id ? known : undefined;
  };

  return {
    url,
    userId: client.userId ?? '',
    getState: () => state,
    onChange: changes.add,
    listen: (events) => listeners.add(({ name, message }) => events[name]?.(message)),
    clearUnsent: () => set({ messages: state.messages.filter(({ status }) => status === 'succeeded') }),
    end: () => {
      isEnded = true;
      stopListening();
    },

    fetchOlder: async () => {
      // Lists call this again and again while they are pulled.
      if (!state.hasOlder || isReadingOlder) return;
      isReadingOlder = true;
      try {
        const oldest = state.messages.findLast(({ createdAt }) => createdAt > 0);
        // The first page has never loaded.
        if (oldest?.status !== 'succeeded') return await fetchNewest();
        const older = await fetchBefore(oldest.createdAt);
        update((known) => addOlder(known, older));
      } finally {
        isReadingOlder = false;
      }
    },

    sendText: (text) => deliver((onPending) => client.sendText(url, text, onPending)),
    sendFile: (file) => deliver((onPending) => client.sendFile(url, file, onPending)),
    sendGivenFile: (file) => deliver((onPending) => client.sendFile(url, file, onPending), { isQuiet: true }),
    resend: (failed) =>
      deliver(
        async (onPending) => {
          onPending({ ...failed, status: 'pending' });
          // The message may have arrived since it was marked as failed.
          await fetchNewest();
          const { text, file } = failed;
          const sent = findArrived(failed);
          if (sent || !file) return sent ?? client.sendText(url, text, onPending);
          return client.sendFile(url, { ...file, uri: file.url, mimeType: file.type }, onPending);
        },
        { failed },
      ),
    edit: async (message, text) => {
      const changed = await client.updateText(message, text).catch(async (error) => {
        const known = await fetchCurrent(message);
        if (known?.text !== text) throw error;
        return known;
      });
      update((known) => replaceMessage(known, changed));
    },
    remove: async (message) => {
      // A message without an id never reached the service.
      if (message.id) {
        await client.deleteMessage(message).catch(async (error) => {
          if (await fetchCurrent(message)) throw error;
        });
      }
      update((known) => removeMessage(known, message));
    },
    setTyping: (isTyping) => client.setTyping(url, isTyping),
    fillIn: (id, text) => {
      const message = state.messages.find((other) => other.id === id);
      if (!message) return;
      fullTexts.set(message.text, text);
      update((known) => replaceMessage(known, { ...message, text }));
    },
  };
};
