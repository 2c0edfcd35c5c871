import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { ChatMessage } from '@/platform/chat/types';
import { reportError } from '@/platform/errorReports/reportError';
import { useConversation } from '../conversation/Conversation';

/** Who has scrolled further than this from the newest message reads older ones. */
const NEAR = 50;

/** A new row has been drawn by then, in milliseconds. */
const DRAWN = 50;

/** Keeps the newest message in view for whoever is there, and leaves those alone who read older ones. */
export const useNewestEnd = (list: RefObject<FlatList<ChatMessage> | null>) => {
  const { channel, messages, hasNewer, isAway, setAway, showNewest, listen } = useConversation();

  const go = async (animated: boolean) => {
    if (hasNewer) {
      setAway(false);
      await showNewest().catch(reportError);
    }
    setTimeout(() => list.current?.scrollToOffset({ offset: 0, animated }), DRAWN);
  };

  const jump = useEffectEvent(() => go(false));
  const follow = useEffectEvent(() => {
    if (!isAway) go(true);
  });
  const followChange = useEffectEvent(({ id }: ChatMessage) => {
    const newest = messages.find(({ status }) => status === 'succeeded');
    if (id !== newest?.id) return;
    if (channel.hasAiBot) jump();
    else follow();
  });
  useEffect(
    () => listen({ onSending: jump, onSent: jump, onReceived: follow, onUpdated: followChange }),
    [channel.url],
  );

  return {
    isOutOfView: isAway || hasNewer,
    goToNewest: () => go(true),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const isFar = nativeEvent.contentOffset.y > NEAR;
      if (isFar !== isAway) setAway(isFar);
    },
  };
};
