import { reportError } from '../errorReports/reportError';
import { appendFile } from '../files/files';
import { createListeners } from '../listeners/createListeners';
import type { ChatServiceEvent } from './browser/ChatServiceEvent';
import {
  type ChatChannel,
  ChatError,
  type ChatEvents,
  type ChatFile,
  type ChatMessage,
  type CreateChatClient,
} from './types';

const RETRY_AFTER_MS = 1000;

/** The service sends `null` for what it doesn't know: those fields are left out. */
const parse = (text: string) => JSON.parse(text, (_, value) => value ?? undefined);

type OnPending = (message: ChatMessage) => void;

type Request = { method?: string; body?: object | FormData; query?: Record<string, string | number> };

const dispatch = (events: ChatEvents, event: ChatServiceEvent | { name: 'reconnected' }) => {
  if (event.name === 'received') toMessages([event.message]).map((message) => events.onReceived?.(message));
  else if (event.name === 'updated') toMessages([event.message]).map((message) => events.onUpdated?.(message));
  else if (event.name === 'deleted') events.onDeleted?.(event.channelUrl, event.messageId);
  else if (event.name === 'channelChanged') events.onChannelChanged?.(event.channel);
  else events.onReconnected?.();
};

/** Defaults for fields that a response may lack. */
const blankFile: ChatFile = { url: '', plainUrl: '', name: '', type: '', thumbnails: [] };
const blank: ChatMessage = {
  id: 0,
  requestId: '',
  channelUrl: '',
  kind: 'unknown',
  text: '',
  data: '',
  createdAt: 0,
  status: 'succeeded',
  senderId: undefined,
  file: undefined,
  voiceDuration: undefined,
};

/** Completes a message from the service. */
const toMessage = ({ kind, file, ...message }: Partial<ChatMessage>): ChatMessage => ({
  ...blank,
  ...message,
  kind: kind || blank.kind,
  status: 'succeeded',
  file: file && { ...blankFile, ...file },
});

/** Leaves out messages without an id, which could neither be updated nor deleted. */
const toMessages = (messages: (Partial<ChatMessage> | undefined)[]): ChatMessage[] =>
  messages.flatMap((message) => (message?.id ? [toMessage(message)] : []));

export const createChatClient: CreateChatClient = (appId) => {
  const root = `/chat-service/${encodeURIComponent(appId)}`;
  const listeners = createListeners<ChatServiceEvent | { name: 'reconnected' }>();
  let userId: string | undefined;
  let socket: WebSocket | undefined;

  const ask = async <Answer>(path: string, { method = 'GET', body, query = {} }: Request = {}): Promise<Answer> => {
    const search = new URLSearchParams({ user: userId ?? '' });
    for (const [name, value] of Object.entries(query)) search.set(name, String(value));
    let response: Response;
    try {
      const isForm = body instanceof FormData;
      response = await fetch(`${root}${path}?${search}`, { method, body: isForm ? body : JSON.stringify(body) });
    } catch (cause) {
      throw new ChatError(800120, 'The chat service did not answer', { cause });
    }
    const answer = await response
      .text()
      .then(parse)
      .catch((cause) => {
        throw new ChatError(800130, 'The chat service answered nonsense', { cause });
      });
    if (!response.ok) throw new ChatError(Number(answer?.code ?? response.status), String(answer?.message ?? ''));
    return answer;
  };

  const openSocket = (onOpen: () => void) => {
    const address = new URL(`${root}/events?user=${encodeURIComponent(userId ?? '')}`, location.href);
    address.protocol = address.protocol.replace('http', 'ws');
    const connection = new WebSocket(address);
    socket = connection;
    connection.onopen = () => {
      onOpen();
      listeners.notify({ name: 'reconnected' });
    };
    connection.onmessage = ({ data }) => listeners.notify(parse(data));
    connection.onclose = () => {
      if (socket === connection) setTimeout(() => socket === connection && openSocket(onOpen), RETRY_AFTER_MS);
    };
  };

  const close = () => {
    const connection = socket;
    socket = undefined;
    connection?.close();
  };

  /** Rejects a channel without a URL, as no message could be sent to it. */
  const askForChannel = async (path: string, request?: Request) => {
    const channel = await ask<ChatChannel>(path, request);
    if (!channel.url) throw new ChatError(800130, 'The chat service gave a channel without an address');
    return channel;
  };

  const channelPath = (url: string) => `/channels/${encodeURIComponent(url)}`;

  const send = async (
    draft: Pick<ChatMessage, 'channelUrl' | 'kind' | 'text' | 'file'>,
    write: (requestId: string) => Promise<object | FormData>,
    onPending: OnPending,
  ) => {
    const requestId = crypto.randomUUID();
    const pending: ChatMessage = {
      ...blank,
      ...draft,
      requestId,
      createdAt: Date.now(),
      status: 'pending',
      senderId: userId,
    };
    onPending(pending);
    const path = `${channelPath(draft.channelUrl)}/messages`;
    const sent = await ask<Partial<ChatMessage>>(path, { method: 'POST', body: await write(requestId) });
    if (!sent.id) throw new ChatError(800130, 'The chat service gave a message without an id');
    return toMessage({ ...pending, ...sent });
  };

  return {
    get userId() {
      return userId;
    },
    connect: async (id) => {
      await ask('/users', { method: 'POST', body: { userId: id } });
      close();
      userId = id;
      // Once the connection is open, no message is missed.
      await new Promise<void>(openSocket);
      return { userId: id };
    },
    close,

    getChannel: (url) => askForChannel(channelPath(url)),
    createDistinctChannel: ({ name, invitedUserIds }) =>
      askForChannel('/channels', { method: 'POST', body: { name, userIds: invitedUserIds } }),

    fetchMessages: async (url, from) => {
      const messages = await ask<Partial<ChatMessage>[]>(`${channelPath(url)}/messages`, { query: from });
      return toMessages(messages);
    },
    sendText: (channelUrl, text, onPending) =>
      send({ channelUrl, kind: 'user', text, file: undefined }, async (requestId) => ({ text, requestId }), onPending),
    sendFile: (channelUrl, file, onPending) => {
      const { uri: url, name, mimeType: type, size } = file;
      const shown = { ...blankFile, url, name, type, size };
      const write = async (requestId: string) => {
        const form = new FormData();
        form.append('requestId', requestId);
        await appendFile(form, 'file', file);
        return form;
      };
      return send({ channelUrl, kind: 'file', text: '', file: shown }, write, onPending);
    },
    updateText: async (message, text) => {
      const changed = await ask<Partial<ChatMessage>>(`/messages/${message.id}`, { method: 'PATCH', body: { text } });
      return toMessage({ ...message, text, ...changed });
    },
    deleteMessage: async ({ id }) => {
      await ask(`/messages/${id}`, { method: 'DELETE' });
    },
    setTyping: (url, isTyping) => {
      ask(`${channelPath(url)}/typing`, { method: 'PUT', body: { isTyping } }).catch(reportError);
    },

    registerPushToken: async (token) => {
      await ask(`/push-tokens/${encodeURIComponent(token)}`, { method: 'PUT' });
    },

    listen: (events) => listeners.add((event) => dispatch(events, event)),
  };
};
