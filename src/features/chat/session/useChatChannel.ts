import { useEffect, useEffectEvent, useState } from 'react';
import { useAuthSession } from '@/api/session/authSession';
import { useDeviceSession } from '@/api/session/deviceSession';
import { reportError } from '@/platform/errorReports/reportError';
import type { ChatConfig } from '../apps/ChatConfig';
import type { Conversation } from '../conversation/Conversation';
import { joinConnection } from './chatConnections';

type Opened = {
  conversation: Conversation;
  /** Whether this page reports events. Of several pages with the same assistant only one does. */
  isNewestPage: () => boolean;
};

/**
 * Opens the conversation of a chat page; after a failure `retry` tries again. `onOpen` is called even if the user has left the
 * page: the file that they chose still has to be sent.
 */
export const useChatChannel = (
  config: ChatConfig,
  channelUrl: string | undefined,
  onOpen: (conversation: Conversation) => unknown,
) => {
  const { data: phone } = useDeviceSession();
  const { data: member } = useAuthSession();
  // The chat service needs only the phone's id, but the first analytics event needs the member's, too.
  const deviceId = member && phone?.id;
  const [state, setState] = useState<{ opened?: Opened; retry?: () => void }>();

  const notifyOpen = useEffectEvent(onOpen);
  useEffect(() => {
    if (!deviceId) return;
    const { open, isNewestPage, leave } = joinConnection(config.appId);
    const wanted = { config, deviceId, channelUrl };
    let isHere = true;
    const begin = async () => {
      setState(undefined);
      try {
        // Opening takes three requests. On a bad connection one of them often fails, so it is tried twice.
        const conversation = await open(wanted).catch((error) => {
          reportError(error);
          return open(wanted);
        });
        notifyOpen(conversation);
        if (isHere) setState({ opened: { conversation, isNewestPage } });
      } catch (error) {
        reportError(error);
        if (isHere) setState({ retry: begin });
      }
    };
    begin();
    return () => {
      isHere = false;
      leave();
    };
  }, [config, deviceId, channelUrl]);

  return state ?? {};
};
