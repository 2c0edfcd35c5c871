import { View } from 'react-native';
import { Text } from '@/elements/Text';
import { bubbleStyles } from './bubbleStyles';
import type { MessageBubbleProps } from './MessageBubbleProps';

/** A system message of the chat service. */
export const AdminBubble = ({ message }: MessageBubbleProps) => (
  <View style={[bubbleStyles.incoming, bubbleStyles.words, bubbleStyles.note]}>
    <Text text={message.text} variant="light" />
  </View>
);
