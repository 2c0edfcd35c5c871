import type { ChatMessage } from '@/platform/chat/types';

/** What every bubble is given. */
export type MessageBubbleProps = {
  message: ChatMessage;
  /** "outgoing": the person's own. */
  variant: 'incoming' | 'outgoing';
  /** The message after it, if there is one. */
  nextMessage?: ChatMessage;
  onPress?: () => void;
  onLongPress?: () => void;
};
