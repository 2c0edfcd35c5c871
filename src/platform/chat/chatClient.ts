import SendbirdChat, { type BaseChannel, ConnectionHandler, LocalCacheConfig } from '@sendbird/chat';
import { type GroupChannel, GroupChannelHandler, GroupChannelModule, MutedState } from '@sendbird/chat/groupChannel';
import type { BaseMessage, FileMessage, MessageRequestHandler, UserMessage } from '@sendbird/chat/message';
import { createMMKV } from 'react-native-mmkv';
import { onAppStateChange } from '../appState/appState';
import { reportError } from '../errorReports/reportError';
import {
  type ChatChannel,
  type ChatClient,
  ChatError,
  type ChatEvents,
  type ChatFile,
  type ChatMessage,
  type CreateChatClient,
} from './types';

/** Codes for a user whom the service rejects, though the local cache still knows them. */
const REFUSED = [400300, 400301, 400302, 400310];
const RETRY_AFTER_MS = 3000;
const VOICE_DURATION = 'KEY_VOICE_MESSAGE_DURATION';

/** The local cache of an application. Two clients of the same application would disturb each other's cache. */
const storeOf = (appId: string) => createMMKV({ id: `chat-${appId}` });

const toError = (error: unknown) => {
  const { code = 0, message = String(error) }: { code?: number; message?: string } = Object(error);
  return new ChatError(code, message, { cause: error });
};
const fail = (error: unknown): never => {
  throw toError(error);
};

/** The service answered with an error, so it isn't a connection problem. */
const isRefusal = ({ code }: ChatError) => code >= 400_000 && code < 500_000;

const fileOf = (message: FileMessage): ChatFile => {
  const local = message.messageParams?.file;
  const localUri = local && 'uri' in local ? local.uri : '';
  return {
    url: message.url || localUri,
    plainUrl: message.plainUrl,
    name: message.name,
    type: message.type,
    // 0 means that the size isn't known yet.
    size: message.size || undefined,
    thumbnails: message.thumbnails.map(({ url }) => url),
  };
};

const kindOf = (message: BaseMessage) => {
  if (message.isUserMessage()) return 'user';
  if (message.isFileMessage()) return 'file';
  return message.isAdminMessage() ? 'admin' : 'unknown';
};

const toMessage = (message: BaseMessage): ChatMessage => {
  const written = message.isUserMessage() || message.isFileMessage() ? message : undefined;
  const { sender, sendingStatus, reqId = '' } = written ?? {};
  const duration = message.metaArrays?.find(({ key }) => key === VOICE_DURATION)?.value[0];
  return {
    id: message.messageId,
    requestId: reqId,
    channelUrl: message.channelUrl,
    kind: kindOf(message),
    text: message.message ?? '',
    data: message.data,
    createdAt: message.createdAt,
    status: sendingStatus === 'pending' || sendingStatus === 'failed' ? sendingStatus : 'succeeded',
    senderId: sender?.userId,
    file: message.isFileMessage() ? fileOf(message) : undefined,
    voiceDuration: duration === undefined ? undefined : Number.parseInt(duration, 10),
  };
};

const toChannel = (channel: GroupChannel): ChatChannel => ({
  url: channel.url,
  isFrozen: channel.isFrozen,
  isOperator: channel.myRole === 'operator',
  isMuted: channel.myMutedState === MutedState.MUTED,
  hasAiBot: channel.hasAiBot,
});

const keyOf = ({ id, requestId }: Pick<ChatMessage, 'id' | 'requestId'>) => (id ? String(id) : requestId);

const listenTo = (
  events: ChatEvents,
  keepMessage: (message: BaseMessage) => ChatMessage,
  keepChannel: (channel: GroupChannel) => ChatChannel,
) => {
  const changed = (channel: BaseChannel) => {
    if (channel.isGroupChannel()) events.onChannelChanged?.(keepChannel(channel));
  };
  return new GroupChannelHandler({
    onMessageReceived: (_, message) => events.onReceived?.(keepMessage(message)),
    onMessageUpdated: (_, message) => events.onUpdated?.(keepMessage(message)),
    onMessageDeleted: (channel, id) => events.onDeleted?.(channel.url, id),
    onChannelChanged: changed,
    onChannelFrozen: changed,
    onChannelUnfrozen: changed,
    onUserMuted: changed,
    onUserUnmuted: changed,
  });
};

export const createChatClient: CreateChatClient = (appId) => {
  const chat = SendbirdChat.init({
    appId,
    newInstance: true,
    localCacheEnabled: true,
    // Otherwise a message that is sent offline never fails, but goes out later, even if the user has deleted it.
    localCacheConfig: new LocalCacheConfig({ enableAutoResend: false }),
    useMMKVStorageStore: storeOf(appId),
    modules: [new GroupChannelModule()],
  });
  /** The SDK's own objects: it needs them to send, change or delete a message. */
  const channels = new Map<string, GroupChannel>();
  const messages = new Map<string, UserMessage | FileMessage>();
  let listeners = 0;

  const keepChannel = (channel: GroupChannel) => {
    channels.set(channel.url, channel);
    return toChannel(channel);
  };
  const keepMessage = (message: BaseMessage) => {
    if (message.isUserMessage() || message.isFileMessage()) {
      messages.set(keyOf({ id: message.messageId, requestId: message.reqId }), message);
    }
    return toMessage(message);
  };

  /** The SDK has to know when the app leaves and returns. Otherwise no pushes are sent, and a lost connection stays lost. */
  let unfollow: (() => void) | undefined;
  const followApp = () => {
    unfollow ??= onAppStateChange((state) =>
      state === 'active' ? chat.setForegroundState() : chat.setBackgroundState(),
    );
  };

  let retry: ReturnType<typeof setTimeout> | undefined;
  const connect: ChatClient['connect'] = async (userId) => {
    followApp();
    try {
      return await chat.connect(userId);
    } catch (error) {
      const refusal = toError(error);
      if (REFUSED.includes(refusal.code)) await chat.clearCachedData().catch(reportError);
      else if (chat.currentUser) {
        // Offline, the local cache is used until the service can be reached.
        if (unfollow) retry = setTimeout(() => connect(userId).catch(reportError), RETRY_AFTER_MS);
        return chat.currentUser;
      }
      throw refusal;
    }
  };

  const channelOf = async (url: string) => channels.get(url) ?? chat.groupChannel.getChannel(url).catch(fail);

  const follow = (request: MessageRequestHandler, onPending: (message: ChatMessage) => void) =>
    new Promise<ChatMessage>((done, failed) => {
      request
        .onPending((message) => onPending(keepMessage(message)))
        .onSucceeded((message) => done(keepMessage(message)))
        .onFailed((error, message) => {
          if (message) keepMessage(message);
          failed(toError(error));
        });
    });

  return {
    get userId() {
      return chat.currentUser?.userId;
    },
    connect,
    close: () => {
      // Otherwise the next return to the app would open the connection again.
      unfollow?.();
      unfollow = undefined;
      clearTimeout(retry);
      chat.disconnectWebSocket().catch((error) => reportError(toError(error)));
    },

    getChannel: async (url) => {
      const { groupChannel } = chat;
      const channel = await groupChannel.getChannelWithoutCache(url).catch((error) => {
        const reason = toError(error);
        if (isRefusal(reason)) throw reason;
        reportError(reason);
        return groupChannel.getChannel(url).catch(fail);
      });
      return keepChannel(channel);
    },
    createDistinctChannel: async ({ name, invitedUserIds }) =>
      keepChannel(await chat.groupChannel.createChannel({ name, invitedUserIds, isDistinct: true }).catch(fail)),

    fetchMessages: async (url, { before, limit: prevResultSize }) => {
      const channel = await channelOf(url);
      const found = await channel
        .getMessagesByTimestamp(before, {
          prevResultSize,
          nextResultSize: 0,
          isInclusive: false,
          includeMetaArray: true,
        })
        .catch(fail);
      return found.map(keepMessage);
    },
    sendText: async (url, message, onPending) => follow((await channelOf(url)).sendUserMessage({ message }), onPending),
    sendFile: async (url, { uri, name, mimeType: type, size: fileSize }, onPending) =>
      follow(
        (await channelOf(url)).sendFileMessage({ file: { uri, name, type }, fileName: name, mimeType: type, fileSize }),
        onPending,
      ),
    updateText: async (message, text) => {
      const channel = await channelOf(message.channelUrl);
      return keepMessage(await channel.updateUserMessage(message.id, { message: text }).catch(fail));
    },
    deleteMessage: async (message) => {
      const record = messages.get(keyOf(message));
      if (!record) throw new ChatError(800110, 'The message is not known on this phone');
      await (await channelOf(message.channelUrl)).deleteMessage(record).catch(fail);
    },
    setTyping: (url, isTyping) => {
      const channel = channels.get(url);
      const signal = isTyping ? channel?.startTyping() : channel?.endTyping();
      signal?.catch((error) => reportError(toError(error)));
    },

    registerPushToken: async (token) => {
      await chat.registerFCMPushTokenForCurrentUser(token).catch(fail);
    },

    listen: (events) => {
      listeners += 1;
      const key = `listener-${listeners}`;
      chat.groupChannel.addGroupChannelHandler(key, listenTo(events, keepMessage, keepChannel));
      const onConnected = () => events.onReconnected?.();
      chat.addConnectionHandler(key, new ConnectionHandler({ onConnected, onReconnectSucceeded: onConnected }));
      return () => {
        chat.groupChannel.removeGroupChannelHandler(key);
        chat.removeConnectionHandler(key);
      };
    },
  };
};
