import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAuthSession } from '@/api/session/authSession';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { ChatRouteParams } from '@/base/routes/params';
import { haptics } from '@/elements/haptics';
import type { ChatChannel, ChatClient, ChatMessage } from '@/platform/chat/types';
import { reportError } from '@/platform/errorReports/reportError';
import { useChatConfig } from '../apps/ChatConfig';
import { Composer } from '../composer/Composer';
import { ConversationProvider } from '../conversation/Conversation';
import { useOpenConversation } from '../conversation/useOpenConversation';
import { ChatTypingIndicator } from '../list/ChatTypingIndicator';
import { MessageList } from '../list/MessageList';
import { MessageRow, type MessageRowProps } from '../list/MessageRow';
import { isAssistant } from '../replies/isAssistant';
import { RepliesProvider } from '../replies/ReplyState';
import { STOP, streamOf } from '../replies/streamedAnswer';
import { useReplies } from '../replies/useReplies';
import { tellBegin, tellReceived, tellReportSent, tellSent } from './chatEvents';

/** Calls to stop are no talk. */
const isCall = (message: ChatMessage | undefined) => message?.kind === 'user' && message.text === STOP;

type Props = {
  client: ChatClient;
  channel: ChatChannel;
  startText: string;
  given: ChatRouteParams;
  /** The question that a page brought along has been asked. */
  onBegun: () => void;
};

export const OpenChat = ({ client, channel, startText, given, onBegun }: Props) => {
  const config = useChatConfig();
  const { data: member } = useAuthSession();
  const conversation = useOpenConversation(client, channel);
  const replies = useReplies(conversation, config);
  const { listen } = conversation;
  const chat = { id: config.id, channelUrl: channel.url, userId: member?.id || conversation.userId };
  /** They answer in one piece; of the others one sees the answer being written. */
  const isSpecialist = config.id !== 'main' && config.id !== 'ehr';
  const hasBegun = useRef(false);

  const begin = useEffectEvent((message?: ChatMessage) => {
    // Whoever comes with a question begins by asking it.
    if (hasBegun.current || (startText && !message)) return;
    hasBegun.current = true;
    tellBegin(chat, message && { message, context: given.context });
    if (message) onBegun();
  });
  const hearSent = useEffectEvent((message: ChatMessage) => {
    begin(message);
    haptics.success();
    tellSent(chat, message);
  });
  const hasFelt = useRef(false);
  const feel = useEffectEvent(() => {
    // The first one is what people have opened the chat for.
    if (hasFelt.current) haptics.newItem();
    hasFelt.current = true;
  });
  const hearReceived = useEffectEvent((message: ChatMessage) => {
    if (isAssistant(message, config.botUserId)) tellReceived(chat, message);
    if (config.id === 'ehr') {
      captureAnalyticsEvent('medical_record_analyzer_receive_chat_bubble', { chatroom_id: message.channelUrl });
    }
  });
  useEffect(() => {
    begin();
    return listen({ onSent: hearSent, onReceived: feel, onHeard: hearReceived });
  }, [channel.url]);

  // The file that was chosen on the page before. It is sent once, whatever is drawn meanwhile.
  const isFileSent = useRef(false);
  const sendGivenFile = useEffectEvent(async () => {
    const { initialFile } = given;
    if (!initialFile || isFileSent.current) return;
    isFileSent.current = true;
    const sent = await conversation.sendGivenFile(initialFile).catch(reportError);
    if (sent && config.id === 'ehr') tellReportSent(sent, initialFile.source);
  });
  useEffect(() => {
    if (!conversation.isLoading) sendGivenFile();
  }, [conversation.isLoading]);

  /** An answer that was called off goes with the call. */
  const isShown = ({ message, nextMessage }: MessageRowProps) =>
    !isCall(message) && (isSpecialist || !isCall(nextMessage) || !streamOf(message.text));

  return (
    <ConversationProvider value={conversation}>
      <RepliesProvider value={replies}>
        <View style={styles.fill}>
          <MessageList
            renderRow={(row) =>
              isShown(row) && (
                <>
                  <MessageRow {...row} />
                  {row.isNewest && isSpecialist && replies.showTypingIndicator && <ChatTypingIndicator />}
                </>
              )
            }
          />
        </View>
        <Composer startText={startText} />
      </RepliesProvider>
    </ConversationProvider>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
