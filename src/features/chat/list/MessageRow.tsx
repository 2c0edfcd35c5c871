import { memo, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Text } from '@/elements/Text';
import type { ChatMessage } from '@/platform/chat/types';
import { useChatConfig } from '../apps/ChatConfig';
import { MessageBubble } from '../bubbles/MessageBubble';
import { useConversation } from '../conversation/Conversation';
import { decodeHtmlEntities } from '../links/decodeHtmlEntities';
import { PackageLinks } from '../links/PackageLinks';
import { STOP_COMMAND, streamOf } from '../replies/streamedAnswer';
import { ChatTypingIndicator } from './ChatTypingIndicator';
import { GroupChannelMessageDateSeparator } from './GroupChannelMessageDateSeparator';
import type { MessageSheetRef } from './MessageSheet';
import { choicesFor } from './messageChoices';
import { useMessageActions } from './useMessageActions';

/** Whether the message is a stop command, which is never shown. */
const isStopCall = (message: ChatMessage | undefined) => message?.kind === 'user' && message.text === STOP_COMMAND;

type Props = {
  message: ChatMessage;
  /** The messages above and below, if they are loaded. */
  previousMessage?: ChatMessage;
  nextMessage?: ChatMessage;
  sheet: RefObject<MessageSheetRef | null>;
};

/**
 * A message with the date above it and the packages that it links to. Memoized, as the list renders all its rows again whenever
 * one of them grows.
 */
export const MessageRow = memo(({ message, previousMessage, nextMessage, sheet }: Props) => {
  const { i18n } = useI18n();
  const { id } = useChatConfig();
  const { userId } = useConversation();
  const { act, onPress } = useMessageActions(message);
  /** Specialists answer in one piece. The main assistant and the chat about a report stream their answers. */
  const isSpecialist = id !== 'main' && id !== 'ehr';
  const isStreamed = streamOf(message.text) !== undefined;
  // A streamed answer that was stopped disappears together with the stop command.
  if (isStopCall(message) || (isStreamed && !isSpecialist && isStopCall(nextMessage))) return null;

  const hasChoices = choicesFor(message, userId).length > 0;
  return (
    <View>
      <View style={styles.row}>
        <GroupChannelMessageDateSeparator message={message} previousMessage={previousMessage} />
        <MessageBubble
          message={message}
          nextMessage={nextMessage}
          variant={message.senderId === userId ? 'outgoing' : 'incoming'}
          onPress={onPress}
          onLongPress={hasChoices ? () => sheet.current?.present(message, act) : undefined}
        />
        {message.status === 'failed' && (
          <Text
            role="button"
            text={i18n.t('texts.message_not_sent')}
            size="xs"
            variant="error"
            textAlign="right"
            style={styles.mark}
            onPress={onPress}
          />
        )}
        {message.kind === 'user' && !isStreamed && <PackageLinks text={decodeHtmlEntities(message.text)} />}
      </View>
      {isSpecialist && !nextMessage && <ChatTypingIndicator />}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { paddingHorizontal: 14, paddingBottom: 14 },
  mark: { paddingTop: 4 },
});
