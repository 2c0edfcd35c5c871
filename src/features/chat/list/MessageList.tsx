import type { ReactNode } from 'react';
import { FlatList } from 'react-native';
import { useConversation } from '../conversation/Conversation';
import type { MessageRowProps } from './MessageRow';

type Props = {
  /** `<MessageRow {...row} />`, with whatever stands below it; nothing for a message that is not shown. */
  renderRow: (row: MessageRowProps) => ReactNode;
};

/** The open conversation, its newest message at the bottom. */
export const MessageList = ({ renderRow }: Props) => {
  const { messages, userId, readOlder } = useConversation();
  return (
    <FlatList
      data={messages}
      inverted={messages.length > 0}
      keyExtractor={({ id, requestId }) => requestId || String(id)}
      onEndReached={readOlder}
      renderItem={({ item: message, index }) => (
        <>
          {renderRow({
            message,
            previousMessage: messages[index + 1],
            nextMessage: messages[index - 1],
            variant: message.sender?.userId === userId ? 'outgoing' : 'incoming',
            isNewest: index === 0,
          })}
        </>
      )}
    />
  );
};
