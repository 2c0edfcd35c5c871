import { type ReactNode, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Loader } from '@/elements/Loader';
import { listFoot } from '@/elements/lists/listFoot';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import type { ChatMessage } from '@/platform/chat/types';
import { reportError } from '@/platform/errorReports/reportError';
import { useConversation } from '../conversation/Conversation';
import { ChatGreeting } from './ChatGreeting';
import type { MessageRowProps } from './MessageRow';
import { MessageSheet, type MessageSheetRef } from './MessageSheet';
import { choicesFor } from './messageChoices';
import { NewestButtons } from './NewestButtons';
import { useMessageActions } from './useMessageActions';
import { useNewestEnd } from './useNewestEnd';
import { useOlderMessages } from './useOlderMessages';

type Props = {
  /** `<MessageRow {...row} />`, with whatever stands below it; nothing for a message that is not shown. */
  renderRow: (row: MessageRowProps) => ReactNode;
};

/** Older messages are asked for this early, in heights of the list. */
const SCREENS_AHEAD = 3;

/** The open conversation, its newest message at the bottom. */
export const MessageList = ({ renderRow }: Props) => {
  const { i18n } = useI18n();
  const { channel, messages, userId, isLoading, hasOlder, newMessages, readNewer } = useConversation();
  const list = useRef<FlatList<ChatMessage>>(null);
  const sheet = useRef<MessageSheetRef>(null);
  const { isOutOfView, goToNewest, onScroll } = useNewestEnd(list);
  const older = useOlderMessages();
  const { act, pressOf } = useMessageActions();
  const isEmpty = messages.length === 0;

  const rowOf = (message: ChatMessage, index: number): MessageRowProps => ({
    message,
    previousMessage: messages[index + 1],
    nextMessage: messages[index - 1],
    variant: message.sender?.userId === userId ? 'outgoing' : 'incoming',
    isNewest: index === 0,
    onPress: pressOf(message),
    onLongPress: choicesFor(message, userId).length > 0 ? () => sheet.current?.present(message) : undefined,
  });

  if (isEmpty && isLoading) return <Loader size="large" style={styles.loader} />;
  return (
    <View style={styles.place}>
      <FlatList
        ref={list}
        data={messages}
        // From the bottom up: what is added at the far end moves nothing. Without messages it would stand on its head.
        inverted={!isEmpty}
        keyExtractor={({ id, requestId }) => requestId || String(id)}
        // One view a row: an inverted list turns the order of what it finds in one.
        renderItem={({ item, index }) => <View>{renderRow(rowOf(item, index))}</View>}
        ListEmptyComponent={hasOlder ? null : ChatGreeting}
        {...listFoot({
          ...older,
          onRetryNext: isEmpty && hasOlder ? older.retry : older.onRetryNext,
          onEndReachedThreshold: SCREENS_AHEAD,
        })}
        onEndReached={older.read}
        onStartReached={() => readNewer().catch(reportError)}
        onScroll={onScroll}
        scrollEventThrottle={16}
        maintainVisibleContentPosition={{ minIndexForVisible: 0 }}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
      />
      <NewestButtons isAway={isOutOfView && !isEmpty} count={newMessages.length} onPress={goToNewest} />
      {channel.isFrozen && (
        <View role="status" style={styles.frozen}>
          <Text text={i18n.t('texts.channel_frozen')} size="xs" textAlign="center" />
        </View>
      )}
      <MessageSheet ref={sheet} onChoose={act} />
    </View>
  );
};

const styles = StyleSheet.create({
  place: { flex: 1, overflow: 'hidden' },
  loader: { flex: 1 },
  frozen: {
    position: 'absolute',
    top: 8,
    right: 8,
    left: 8,
    padding: 6,
    borderRadius: 6,
    backgroundColor: LightTheme.colors.fillLightWarning,
  },
});
