import { onForgotten } from '@/api/session/forgetUser';
import { createChatClient } from '@/platform/chat/chatClient';
import type { Conversation } from '../conversation/Conversation';
import { createConversation } from '../conversation/createConversation';
import { openChannel, type Wanted } from './openChannel';
import { registerPushes } from './registerPushes';

/** How long the connection waits, in milliseconds, for another page once the last one has closed. */
const TAKEN_OVER = 1000;

/**
 * The connection to an assistant, with one conversation a channel, shared by all the pages that show them. Nothing else
 * opens or closes the service's client. It closes after the last page; pushes go on.
 */
const createLine = (appId: string, onClosed: () => void) => {
  const client = createChatClient(appId);
  const conversations = new Map<string, Conversation>();
  const pages: object[] = [];
  let connection: Promise<unknown> | undefined;
  let opening = 0;
  let stopPushes: (() => void) | undefined;
  let isClosed = false;

  const close = () => {
    const isSending = [...conversations.values()].some(({ read }) =>
      read().messages.some(({ status }) => status === 'pending'),
    );
    if (pages.length > 0 || opening > 0 || isSending || isClosed) return;
    isClosed = true;
    onClosed();
    for (const { end } of conversations.values()) end();
    stopPushes?.();
    client.close();
  };
  const closeSoon = () => {
    if (pages.length === 0) setTimeout(close, TAKEN_OVER);
  };

  const connect = (deviceId: string) => {
    connection ??= client.connect(deviceId).catch((error) => {
      connection = undefined;
      throw error;
    });
    return connection;
  };

  const open = async (wanted: Wanted) => {
    opening += 1;
    try {
      await connect(wanted.deviceId);
      const channel = await openChannel(client, wanted);
      if (pages.length > 0) stopPushes ??= registerPushes(client);
      const known = conversations.get(channel.url);
      if (known) return known;
      const conversation = createConversation(client, channel);
      conversation.onChange(closeSoon);
      conversations.set(channel.url, conversation);
      return conversation;
    } finally {
      opening -= 1;
      closeSoon();
    }
  };

  return {
    enter: () => {
      const page = {};
      pages.push(page);
      return {
        open,
        /** The page that was opened last speaks for all: what happens is reported once. */
        isSpeaker: () => pages.at(-1) === page,
        leave: () => {
          pages.splice(pages.indexOf(page), 1);
          closeSoon();
        },
      };
    },
    forgetUnsent: () => {
      for (const { forgetUnsent } of conversations.values()) forgetUnsent();
    },
  };
};

const lines = new Map<string, ReturnType<typeof createLine>>();

onForgotten(({ isAwaited }) => {
  if (!isAwaited) for (const { forgetUnsent } of lines.values()) forgetUnsent();
});

/** For a page with an assistant, until it leaves. */
export const enterChatLine = (appId: string) => {
  const line = lines.get(appId) ?? createLine(appId, () => lines.delete(appId));
  lines.set(appId, line);
  return line.enter();
};
