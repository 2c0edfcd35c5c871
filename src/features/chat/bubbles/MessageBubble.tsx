import type { ComponentType } from 'react';
import { AdminBubble } from './AdminBubble';
import { type BubbleKind, bubbleKindOf } from './bubbleKind';
import { FileBubble } from './FileBubble';
import type { MessageBubbleProps } from './MessageBubbleProps';
import { PictureBubble } from './PictureBubble';
import { TextBubble } from './TextBubble';
import { UnknownBubble } from './UnknownBubble';
import { VideoBubble } from './VideoBubble';
import { VoiceBubble } from './VoiceBubble';

const BUBBLES: Record<BubbleKind, ComponentType<MessageBubbleProps>> = {
  text: TextBubble,
  admin: AdminBubble,
  picture: PictureBubble,
  video: VideoBubble,
  voice: VoiceBubble,
  file: FileBubble,
  unknown: UnknownBubble,
};

export const MessageBubble = (props: MessageBubbleProps) => {
  const Bubble = BUBBLES[bubbleKindOf(props.message)];
  return <Bubble {...props} />;
};
