import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAuthSession } from '@/api/session/authSession';
import { useDeviceSession } from '@/api/session/deviceSession';
import { createChatClient } from '@/platform/chat/chatClient';
import type { ChatChannel } from '@/platform/chat/types';
import { reportError } from '@/platform/errorReports/reportError';
import { firebaseMessaging } from '@/platform/firebase/firebaseMessaging';
import type { ChatConfig } from '../apps/ChatConfig';
import { openChannel } from './openChannel';
import { registerPushes } from './registerPushes';

/** The way to the chat service while a chat page is open. It closes quietly: pushes go on. */
export const useChatChannel = (config: ChatConfig, channelUrl: string | undefined) => {
  const [client] = useState(() => createChatClient(config.appId));
  const { data: phone } = useDeviceSession();
  const { data: member } = useAuthSession();
  const [channel, setChannel] = useState<ChatChannel>();
  const [hasFailed, setFailed] = useState(false);
  const isPageOpen = useRef(true);
  // The service knows the phone. Who holds it matters to the analytics, and from the first event on.
  const deviceId = member && phone?.id;

  const open = async (isWanted: () => boolean) => {
    if (!deviceId) return;
    setFailed(false);
    try {
      const opened = await openChannel(client, { config, deviceId, channelUrl });
      if (isWanted()) setChannel(opened);
    } catch (error) {
      reportError(error);
      if (isWanted()) setFailed(true);
    }
    // Somebody left before the line was there.
    if (!isPageOpen.current) client.close();
  };
  const start = useEffectEvent(open);
  useEffect(() => {
    let isWanted = true;
    start(() => isWanted);
    return () => {
      isWanted = false;
    };
  }, [deviceId, channelUrl]);

  const isOpen = channel !== undefined;
  useEffect(() => {
    if (!isOpen) return;
    registerPushes(client).catch(reportError);
    return firebaseMessaging.onTokenRefresh((token) => {
      client.registerPushToken(token).catch(reportError);
    });
  }, [client, isOpen]);
  useEffect(() => {
    isPageOpen.current = true;
    return () => {
      isPageOpen.current = false;
      client.close();
    };
  }, [client]);

  return {
    client,
    // Another room is opened: the last one doesn't stand in for it.
    channel: channelUrl && channel?.url !== channelUrl ? undefined : channel,
    hasFailed,
    retry: () => open(() => true),
  };
};
