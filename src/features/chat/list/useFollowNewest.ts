import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { PlainList } from '@/elements/lists/PlainList';
import type { ChatMessage } from '@/platform/chat/types';
import { useConversation, useConversationState } from '../conversation/Conversation';

/** The user is reading older messages when the list is scrolled further than this from the newest. */
const NEAR = 50;

/** A new row has been drawn by then. */
const DRAW_DELAY_MS = 50;

/** The longest time that scrolling back to the newest message takes. */
const SCROLL_BACK_MS = 800;

/** Scrolls to each new message, unless the user is reading older ones. */
export const useFollowNewest = (list: RefObject<PlainList<ChatMessage> | null>) => {
  const { listen } = useConversation();
  const { channel, messages } = useConversationState();
  const [isAway, setAway] = useState(false);
  const [newCount, setNewCount] = useState(0);
  const offset = useRef(0);
  const isScrolling = useRef(false);

  const updateIsAway = () => {
    if (isScrolling.current) return;
    const isFar = offset.current > NEAR;
    setAway(isFar);
    if (!isFar) setNewCount(0);
  };

  const scrollToNewest = (animated: boolean) => {
    setTimeout(() => {
      // This also ends `keepScrollPosition`, which holds the list in place while a message grows.
      setAway(false);
      setNewCount(0);
      isScrolling.current = animated;
      list.current?.scrollToOffset({ offset: 0, animated });
      if (!animated) return;
      setTimeout(() => {
        isScrolling.current = false;
        updateIsAway();
      }, SCROLL_BACK_MS);
    }, DRAW_DELAY_MS);
  };

  const jump = useEffectEvent(() => scrollToNewest(false));
  const follow = useEffectEvent(() => {
    if (isAway) setNewCount((count) => count + 1);
    else scrollToNewest(true);
  });
  const followChange = useEffectEvent(({ id }: ChatMessage) => {
    const newest = messages.find(({ status }) => status === 'succeeded');
    if (id === newest?.id && (channel.hasAiBot || !isAway)) scrollToNewest(!channel.hasAiBot);
  });
  useEffect(() => listen({ onSending: jump, onSent: jump, onReceived: follow, onUpdated: followChange }), [listen]);

  return {
    isAway,
    newCount,
    goToNewest: () => scrollToNewest(true),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = nativeEvent.contentOffset.y;
      updateIsAway();
    },
  };
};
