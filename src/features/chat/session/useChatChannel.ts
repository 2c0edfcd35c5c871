import { useEffect, useEffectEvent, useState } from 'react';
import { useAuthSession } from '@/api/session/authSession';
import { useDeviceSession } from '@/api/session/deviceSession';
import { reportError } from '@/platform/errorReports/reportError';
import type { ChatConfig } from '../apps/ChatConfig';
import type { Conversation } from '../conversation/Conversation';
import { joinConnection } from './chatConnections';

type Opened = {
  conversation: Conversation;
  /** Whether this page reports what happens. Of several with the same assistant only one does. */
  isSpeaker: () => boolean;
};

/**
 * The conversation that a chat page shows, as soon as it is open, or the way to try again. `onOpen` also hears of it when
 * the person has gone meanwhile: what they came with is still to be sent.
 */
export const useChatChannel = (
  config: ChatConfig,
  channelUrl: string | undefined,
  onOpen: (conversation: Conversation) => unknown,
) => {
  const { data: phone } = useDeviceSession();
  const { data: member } = useAuthSession();
  // The chat service knows only the phone, but the first analytics event needs the member, too.
  const deviceId = member && phone?.id;
  const [state, setState] = useState<{ opened?: Opened; retry?: () => void }>();

  const tellOpen = useEffectEvent(onOpen);
  useEffect(() => {
    if (!deviceId) return;
    const { open, isSpeaker, leave } = joinConnection(config.appId);
    const wanted = { config, deviceId, channelUrl };
    let isHere = true;
    const begin = async () => {
      setState(undefined);
      try {
        // Opening takes three requests, one of which often fails on a bad line: so it is tried twice.
        const conversation = await open(wanted).catch((error) => {
          reportError(error);
          return open(wanted);
        });
        tellOpen(conversation);
        if (isHere) setState({ opened: { conversation, isSpeaker } });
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
