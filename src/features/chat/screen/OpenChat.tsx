import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAuthSession } from '@/api/session/authSession';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { ChatRouteParams } from '@/base/routes/params';
import { haptics } from '@/elements/haptics';
import type { ChatMessage } from '@/platform/chat/types';
import { useChatConfig } from '../apps/ChatConfig';
import { Composer } from '../composer/Composer';
import { EditedMessageProvider } from '../composer/EditedMessage';
import { type Conversation, ConversationProvider } from '../conversation/Conversation';
import { MessageList } from '../list/MessageList';
import { ChatStateProvider } from '../replies/ChatState';
import { isFromSupport } from '../replies/isFromSupport';
import { useReplies } from '../replies/useReplies';
import { trackChatInitiated, trackChatMessageReceived, trackChatMessageSent } from './chatEvents';

type Props = {
  conversation: Conversation;
  /** Whether this page reports events. Of several pages with the same assistant only one does. */
  isNewestPage: () => boolean;
  startText: string;
  given: ChatRouteParams;
  /** Removes a question from the route's parameters once it has been sent, so that it isn't offered again. */
  onTaken: (taken: ChatRouteParams) => void;
};

export const OpenChat = ({ conversation, isNewestPage, startText, given, onTaken }: Props) => {
  const config = useChatConfig();
  const { data: member } = useAuthSession();
  const replies = useReplies(conversation, config);
  const edited = useState<ChatMessage>();
  const { url, listen } = conversation;
  const chat = { id: config.id, channelUrl: url, userId: member?.id || conversation.userId };
  const hasBegun = useRef(false);

  const begin = useEffectEvent((message?: ChatMessage) => {
    // If the page opens with a question, the chat counts as begun only when that is sent.
    if (hasBegun.current || (startText && !message)) return;
    hasBegun.current = true;
    trackChatInitiated(chat, message && { message, context: given.context });
    if (message) onTaken({ message: undefined, context: undefined });
  });
  const handleSent = useEffectEvent((message: ChatMessage) => {
    if (!isNewestPage()) return;
    begin(message);
    haptics.success();
    trackChatMessageSent(chat, message);
  });
  const hasReceived = useRef(false);
  const vibrate = useEffectEvent(() => {
    // The user is waiting for the first answer: only later ones vibrate.
    if (hasReceived.current && isNewestPage()) haptics.newItem();
    hasReceived.current = true;
  });
  const handleReceived = useEffectEvent((message: ChatMessage) => {
    if (!isNewestPage()) return;
    if (isFromSupport(message, config.botUserId)) trackChatMessageReceived(chat, message);
    if (config.id === 'ehr') {
      captureAnalyticsEvent('medical_record_analyzer_receive_chat_bubble', { chatroom_id: message.channelUrl });
    }
  });
  useEffect(() => {
    begin();
    return listen({ onSent: handleSent, onReceived: vibrate, onReceivedAnywhere: handleReceived });
  }, [listen]);

  return (
    <ConversationProvider value={conversation}>
      <ChatStateProvider value={replies}>
        <EditedMessageProvider value={edited}>
          <View style={styles.fill}>
            <MessageList />
          </View>
          <Composer startText={startText} />
        </EditedMessageProvider>
      </ChatStateProvider>
    </ConversationProvider>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
