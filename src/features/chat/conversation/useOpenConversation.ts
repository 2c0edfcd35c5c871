import { useEffect, useRef, useState } from 'react';
import type { ChatChannel, ChatClient, ChatMessage } from '@/platform/chat/types';
import { reportError } from '@/platform/errorReports/reportError';
import { createListeners } from '@/platform/listeners/createListeners';
import { STOP } from '../replies/streamedAnswer';
import type { Conversation, ConversationEvents } from './Conversation';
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

type Told = { [Name in keyof ConversationEvents]-?: { name: Name; message: ChatMessage } }[keyof ConversationEvents];

/** Opens a channel: reads its newest messages and follows what happens there until the page closes. */
export const useOpenConversation = (client: ChatClient, opened: ChatChannel): Conversation => {
  const [channel, setChannel] = useState(opened);
  const [window, setWindow] = useState(emptyWindow);
  const [isLoading, setLoading] = useState(true);
  const [isAway, setAway] = useState(false);
  const [newMessages, setNewMessages] = useState<readonly ChatMessage[]>([]);
  const [edited, setEdited] = useState<ChatMessage>();
  const [listeners] = useState(() => createListeners<Told>());
  /** What runs now must see what has happened since it was drawn. */
  const latest = useRef({ window, isAway });
  const reading = useRef(new Set<string>());
  const { url } = opened;

  const update = (next: (window: MessageWindow) => MessageWindow) => {
    latest.current.window = next(latest.current.window);
    setWindow(latest.current.window);
  };

  /** One request a direction at a time: lists ask again and again while they are pulled. */
  const readOnce = async <Result>(direction: string, read: () => Promise<Result>) => {
    if (reading.current.has(direction)) return;
    reading.current.add(direction);
    try {
      return await read();
    } finally {
      reading.current.delete(direction);
    }
  };

  const readNewest = async () => {
    const newest = await client.readMessages(url, { before: Number.MAX_SAFE_INTEGER, limit: PAGE });
    update((known) => showNewest(known, newest));
  };
  const newestTime = () => latest.current.window.messages.find(({ status }) => status === 'succeeded')?.createdAt;
  const readNewer = () =>
    readOnce('newer', async () => {
      const after = newestTime();
      if (after === undefined) {
        await readNewest();
        return [];
      }
      const newer = await client.readMessages(url, { after, limit: PAGE });
      update((known) => addNewer(known, newer));
      return newer;
    });

  const hear = (message: ChatMessage) => {
    if (latest.current.isAway) setNewMessages((others) => [...others, message]);
    listeners.tell({ name: 'onReceived', message });
  };
  /** What came while the line was broken. Whoever waits for an answer must hear of it. */
  const catchUp = async () => {
    if (latest.current.window.hasNewer) return;
    const missed = (await readNewer()) ?? [];
    for (const message of missed.filter(({ sender }) => sender?.userId !== client.userId)) {
      listeners.tell({ name: 'onHeard', message });
      hear(message);
    }
  };

  useEffect(() => {
    readNewest()
      .catch(reportError)
      .finally(() => setLoading(false));
    return client.listen({
      onReceived: (message) => {
        listeners.tell({ name: 'onHeard', message });
        if (message.channelUrl !== url) return;
        update((known) => take(known, message));
        hear(message);
      },
      onUpdated: (message) => {
        if (message.channelUrl !== url) return;
        update((known) => change(known, message));
        listeners.tell({ name: 'onUpdated', message });
      },
      onDeleted: (channelUrl, id) => {
        if (channelUrl === url) update((known) => drop(known, { id, requestId: '' }));
      },
      onChannelChanged: (changed) => {
        if (changed.url === url) setChannel(changed);
      },
      onReconnected: () => {
        catchUp().catch(reportError);
      },
    });
  }, [client, url]);

  const deliver = async (
    send: (onPending: (message: ChatMessage) => void) => Promise<ChatMessage>,
    tell: typeof listeners.tell = listeners.tell,
  ) => {
    let pending: ChatMessage | undefined;
    try {
      const sent = await send((message) => {
        pending = message;
        update((known) => take(known, message));
        tell({ name: 'onSending', message });
      });
      update((known) => take(known, sent));
      tell({ name: 'onSent', message: sent });
      return sent;
    } catch (error) {
      const failed: ChatMessage | undefined = pending && { ...pending, status: 'failed' };
      // A call to stop that nobody heard leaves the answer where it is.
      if (failed) update((known) => (failed.text === STOP ? drop(known, failed) : take(known, failed)));
      throw error;
    }
  };

  return {
    channel,
    userId: client.userId ?? '',
    messages: window.messages,
    isLoading,
    hasOlder: window.hasOlder,
    hasNewer: window.hasNewer,
    newMessages,
    isAway,
    setAway: (away) => {
      latest.current.isAway = away;
      setAway(away);
      if (!away) setNewMessages([]);
    },

    readOlder: () =>
      readOnce('older', async () => {
        const { messages, hasOlder } = latest.current.window;
        const oldest = messages.at(-1);
        if (!hasOlder) return;
        // The first page never came.
        if (oldest?.status !== 'succeeded') return readNewest();
        const older = await client.readMessages(url, { before: oldest.createdAt, limit: PAGE });
        update((known) => addOlder(known, older));
      }),
    readNewer: async () => {
      if (latest.current.window.hasNewer) await readNewer();
    },
    showNewest: readNewest,

    sendText: async (text) => {
      await deliver((onPending) => client.sendText(url, text, onPending));
    },
    sendFile: async (file) => {
      await deliver((onPending) => client.sendFile(url, file, onPending));
    },
    sendGivenFile: (file) =>
      deliver(
        (onPending) => client.sendFile(url, file, onPending),
        () => {},
      ),
    resend: async (message) => {
      await deliver((onPending) => client.resend(message, onPending));
    },
    edit: async (message, text) => {
      const changed = await client.updateText(message, text);
      update((known) => change(known, changed));
    },
    remove: async (message) => {
      // What the service never had is only taken away here.
      if (message.id) await client.deleteMessage(message);
      update((known) => drop(known, message));
    },
    setTyping: (isTyping) => client.setTyping(url, isTyping),
    edited,
    setEdited,
    fillIn: (id, text) => {
      const message = latest.current.window.messages.find((other) => other.id === id);
      if (message) update((known) => change(known, { ...message, text }));
    },

    listen: (events) => listeners.add(({ name, message }) => events[name]?.(message)),
  };
};
