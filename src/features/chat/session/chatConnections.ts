import { onMemberLeft } from '@/api/session/sessionLifecycle';
import { createChatClient } from '@/platform/chat/chatClient';
import type { Conversation } from '../conversation/Conversation';
import { createConversation } from '../conversation/createConversation';
import { openChannel, type WantedChannel } from './openChannel';
import { registerPushes } from './registerPushes';

/** How long the connection stays open after its last page has closed, in case another one opens. */
const CLOSE_DELAY_MS = 1000;

/**
 * The connection to an assistant, with one conversation per channel, shared by all pages that show them. Only this module opens
 * and closes the service's client. It closes after the last page; push notifications go on.
 */
const createConnection = (appId: string, onClosed: () => void) => {
  const client = createChatClient(appId);
  const conversations = new Map<string, Conversation>();
  const pages: object[] = [];
  let connecting: Promise<unknown> | undefined;
  let opening = 0;
  let stopPushes: (() => void) | undefined;
  let isClosed = false;

  const close = () => {
    const isSending = [...conversations.values()].some(({ getState }) =>
      getState().messages.some(({ status }) => status === 'pending'),
    );
    if (pages.length > 0 || opening > 0 || isSending || isClosed) return;
    isClosed = true;
    onClosed();
    for (const { end } of conversations.values()) end();
    stopPushes?.();
    client.close();
  };
  const closeSoon = () => {
    if (pages.length === 0) setTimeout(close, CLOSE_DELAY_MS);
  };

  const connect = (deviceId: string) => {
    connecting ??= client.connect(deviceId).catch((error) => {
      connecting = undefined;
      throw error;
    });
    return connecting;
  };

  const open = async (wanted: WantedChannel) => {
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
    join: () => {
      const page = {};
      pages.push(page);
      return {
        open,
        /** Only the page that was opened last reports events, so that each is reported once. */
        isNewestPage: () => pages.at(-1) === page,
        leave: () => {
          pages.splice(pages.indexOf(page), 1);
          closeSoon();
        },
      };
    },
    clearUnsent: () => {
      for (const { clearUnsent } of conversations.values()) clearUnsent();
    },
  };
};

const connections = new Map<string, ReturnType<typeof createConnection>>();

onMemberLeft(() => {
  for (const { clearUnsent } of connections.values()) clearUnsent();
});

/** Joins a page to the connection with an assistant, until it calls `leave`. */
export const joinConnection = (appId: string) => {
  const connection = connections.get(appId) ?? createConnection(appId, () => connections.delete(appId));
  connections.set(appId, connection);
  return connection.join();
};
