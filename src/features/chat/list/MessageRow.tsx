import { StyleSheet, View } from 'react-native';
import { Text } from '@/elements/Text';
import type { ChatMessage } from '@/platform/chat/types';
import type { MessageBubbleProps } from '../bubbles/MessageBubbleProps';

export type MessageRowProps = MessageBubbleProps & {
  /** The one above it, if it is loaded. */
  previousMessage?: ChatMessage;
  /** The last of the conversation. */
  isNewest: boolean;
};

/** A message with all that belongs to it: the day it opens, and the packages that it names. */
export const MessageRow = ({ message, variant }: MessageRowProps) => (
  <View style={styles.row}>
    <Text text={message.text || message.file?.name} textAlign={variant === 'outgoing' ? 'right' : undefined} />
  </View>
);

const styles = StyleSheet.create({ row: { marginHorizontal: 14, marginBottom: 14 } });
