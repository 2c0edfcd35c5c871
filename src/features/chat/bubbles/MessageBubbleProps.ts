import type { ChatMessage } from '@/platform/chat/types';

export type MessageBubbleProps = {
  message: ChatMessage;
  /** "outgoing": the user's own messages. */
  variant: 'incoming' | 'outgoing';
  nextMessage?: ChatMessage;
  onPress?: () => void;
  onLongPress?: () => void;
};
