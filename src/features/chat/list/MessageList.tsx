import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Loader } from '@/elements/Loader';
import { listFooterProps } from '@/elements/lists/listFooterProps';
import { PlainList } from '@/elements/lists/PlainList';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import type { ChatMessage } from '@/platform/chat/types';
import { keepScrollPosition } from '@/platform/lists/keepScrollPosition';
import { useConversationState } from '../conversation/Conversation';
import { ChatGreeting } from './ChatGreeting';
import { MessageRow } from './MessageRow';
import { MessageSheet, type MessageSheetRef } from './MessageSheet';
import { NewestButtons } from './NewestButtons';
import { useFollowNewest } from './useFollowNewest';
import { useOlderMessages } from './useOlderMessages';

/** How early older messages are loaded, in heights of the list. */
const SCREENS_AHEAD = 3;

/** The messages of the open conversation, the newest at the bottom. */
export const MessageList = () => {
  const { i18n } = useI18n();
  const { channel, messages, isLoading, hasOlder } = useConversationState();
  const list = useRef<PlainList<ChatMessage>>(null);
  const sheet = useRef<MessageSheetRef>(null);
  const { isAway, newCount, goToNewest, onScroll } = useFollowNewest(list);
  const older = useOlderMessages();
  const isEmpty = messages.length === 0;

  if (isEmpty && isLoading) return <Loader size="large" style={styles.loader} />;
  return (
    <View style={styles.place}>
      <PlainList
        ref={list}
        data={messages}
        // In an inverted list older messages are added at the far end, and move nothing. An empty one would be upside down.
        inverted={!isEmpty}
        keyExtractor={({ id, requestId }) => requestId || String(id)}
        renderItem={({ item, index }) => (
          <MessageRow
            message={item}
            previousMessage={messages[index + 1]}
            nextMessage={messages[index - 1]}
            sheet={sheet}
          />
        )}
        ListEmptyComponent={hasOlder ? null : ChatGreeting}
        {...listFooterProps({ ...older, onEndReachedThreshold: SCREENS_AHEAD })}
        onEndReached={older.load}
        onScroll={onScroll}
        scrollEventThrottle={16}
        {...keepScrollPosition(isAway)}
        keyboardDismissMode="on-drag"
      />
      <NewestButtons isAway={isAway && !isEmpty} count={newCount} onPress={goToNewest} />
      {channel.isFrozen && (
        <View role="status" style={styles.frozen}>
          <Text text={i18n.t('texts.channel_frozen')} size="xs" textAlign="center" />
        </View>
      )}
      <MessageSheet ref={sheet} />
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
    backgroundColor: colors.fillLightWarning,
  },
});
