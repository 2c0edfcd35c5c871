import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { decodeHtmlEntities } from '../links/decodeHtmlEntities';
import { MessageText } from '../links/MessageText';
import { STOP_COMMAND, streamOf } from '../replies/streamedAnswer';
import { StreamedBubble } from '../streams/StreamedBubble';
import { bubbleStyles } from './bubbleStyles';
import type { MessageBubbleProps } from './MessageBubbleProps';
import { SenderPicture } from './SenderPicture';

/** The user's text on the right; everybody else's on the left, beside their picture. */
export const TextBubble = ({ message, variant, nextMessage, onPress, onLongPress }: MessageBubbleProps) => {
  const text = decodeHtmlEntities(message.text);
  // A streamed answer keeps its bubble when it is complete: in another one its lines would jump.
  const [wasStreamed] = useState(() => streamOf(message.text) !== undefined);
  if (variant === 'outgoing') {
    return (
      <Pressable
        onPress={onPress}
        onLongPress={onLongPress}
        style={[bubbleStyles.outgoing, bubbleStyles.words, bubbleStyles.own]}
      >
        <MessageText text={text} variant="light" onLongPress={onLongPress} />
      </Pressable>
    );
  }
  return (
    <View style={styles.row}>
      <SenderPicture message={message} />
      {wasStreamed ? (
        <StreamedBubble
          message={message}
          isStopped={nextMessage?.text === STOP_COMMAND}
          onPress={onPress}
          onLongPress={onLongPress}
        />
      ) : (
        <Pressable
          onPress={onPress}
          onLongPress={onLongPress}
          style={[bubbleStyles.incoming, bubbleStyles.words, bubbleStyles.ofAssistant]}
        >
          <MessageText text={text} onLongPress={onLongPress} />
        </Pressable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 10 } });
