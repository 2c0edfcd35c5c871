import { useEffect, useEffectEvent, useState } from 'react';
import { useAuthSession } from '@/api/session/authSession';
import { useDeviceSession } from '@/api/session/deviceSession';
import { reportError } from '@/platform/errorReports/reportError';
import { firebaseMessaging } from '@/platform/firebase/firebaseMessaging';
import type { ChatConfig } from '../apps/ChatConfig';
import type { Conversation } from '../conversation/Conversation';
import { chatLineTo } from './chatLines';
import { openChannel } from './openChannel';
import { registerPushes } from './registerPushes';

/** The conversation that a chat page shows, as soon as it is open. */
export const useChatChannel = (config: ChatConfig, channelUrl: string | undefined) => {
  const [line] = useState(() => chatLineTo(config.appId));
  const [page] = useState(() => ({}));
  const { client } = line;
  const { data: phone } = useDeviceSession();
  const { data: member } = useAuthSession();
  const [conversation, setConversation] = useState<Conversation>();
  const [hasFailed, setFailed] = useState(false);
  // The service knows the phone. Who holds it matters to the analytics, and from the first event on.
  const deviceId = member && phone?.id;

  useEffect(() => line.enter(page), [line, page]);

  const open = async (isWanted: () => boolean) => {
    if (!deviceId) return;
    setFailed(false);
    try {
      const channel = await openChannel(client, { config, deviceId, channelUrl });
      if (isWanted()) setConversation(line.conversationIn(channel));
    } catch (error) {
      reportError(error);
      if (isWanted()) setFailed(true);
    }
    // Somebody left before the line was there.
    if (!line.isOpen()) client.close();
  };
  const start = useEffectEvent(open);
  useEffect(() => {
    let isWanted = true;
    start(() => isWanted);
    return () => {
      isWanted = false;
    };
  }, [deviceId, channelUrl]);

  const isOpen = conversation !== undefined;
  useEffect(() => {
    if (!isOpen) return;
    registerPushes(client).catch(reportError);
    return firebaseMessaging.onTokenRefresh((token) => {
      client.registerPushToken(token).catch(reportError);
    });
  }, [client, isOpen]);

  return {
    // Another room is opened: the last one doesn't stand in for it.
    conversation: channelUrl && conversation?.url !== channelUrl ? undefined : conversation,
    /** Of several pages with the same assistant, one reports what happens. */
    isSpeaker: () => line.isSpeaker(page),
    hasFailed,
    retry: () => open(() => true),
  };
};
