import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Text } from '@/elements/Text';
import type { ChatMessage } from '@/platform/chat/types';
import { MessageBubble } from '../bubbles/MessageBubble';
import type { MessageBubbleProps } from '../bubbles/MessageBubbleProps';
import { decodeEntities } from '../links/decodeEntities';
import { PackageLinks } from '../links/PackageLinks';
import { streamOf } from '../replies/streamedAnswer';
import { DayAbove } from './DayAbove';

export type MessageRowProps = MessageBubbleProps & {
  /** The one above it, if it is loaded. */
  previousMessage?: ChatMessage;
  /** The last of the conversation. */
  isNewest: boolean;
};

/** A message with all that belongs to it: the day that it opens, and the packages that it names. */
export const MessageRow = ({ previousMessage, isNewest, ...bubble }: MessageRowProps) => {
  const { i18n } = useI18n();
  const { message } = bubble;
  return (
    <View style={styles.row}>
      <DayAbove message={message} previousMessage={previousMessage} />
      <MessageBubble {...bubble} />
      {message.status === 'failed' && (
        <Text
          role="button"
          text={i18n.t('texts.message_not_sent')}
          size="xs"
          variant="error"
          textAlign="right"
          style={styles.mark}
          onPress={bubble.onPress}
        />
      )}
      {message.kind === 'user' && !streamOf(message.text) && <PackageLinks text={decodeEntities(message.text)} />}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { paddingHorizontal: 14, paddingBottom: 14 },
  mark: { paddingTop: 4 },
});
