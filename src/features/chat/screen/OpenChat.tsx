import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAuthSession } from '@/api/session/authSession';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { ChatRouteParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { haptics } from '@/elements/haptics';
import { useToast } from '@/elements/useToast';
import { useVisit } from '@/elements/visit/Place';
import { type ChatMessage, isTooLarge } from '@/platform/chat/types';
import { reportError } from '@/platform/errorReports/reportError';
import { useChatConfig } from '../apps/ChatConfig';
import { Composer } from '../composer/Composer';
import { EditedProvider } from '../composer/Edited';
import { type Conversation, ConversationProvider } from '../conversation/Conversation';
import { MessageList } from '../list/MessageList';
import { isAssistant } from '../replies/isAssistant';
import { RepliesProvider } from '../replies/ReplyState';
import { useReplies } from '../replies/useReplies';
import { tellBegin, tellReceived, tellReportSent, tellSent } from './chatEvents';

type Props = {
  conversation: Conversation;
  /** Whether this page reports what happens, and no other one with the same conversation. */
  isSpeaker: () => boolean;
  startText: string;
  given: ChatRouteParams;
  /** What a page brought along has been asked or sent: it isn't once more, whoever comes back to this one. */
  onTaken: (taken: ChatRouteParams) => void;
};

export const OpenChat = ({ conversation, isSpeaker, startText, given, onTaken }: Props) => {
  const config = useChatConfig();
  const { data: member } = useAuthSession();
  const replies = useReplies(conversation, config);
  const edited = useState<ChatMessage>();
  const { i18n } = useI18n();
  const toast = useToast();
  const visit = useVisit();
  const { url, listen, read, onChange } = conversation;
  const chat = { id: config.id, channelUrl: url, userId: member?.id || conversation.userId };
  const hasBegun = useRef(false);

  const begin = useEffectEvent((message?: ChatMessage) => {
    // Whoever comes with a question begins by asking it.
    if (hasBegun.current || (startText && !message)) return;
    hasBegun.current = true;
    tellBegin(chat, message && { message, context: given.context });
    if (message) onTaken({ message: undefined, context: undefined });
  });
  const hearSent = useEffectEvent((message: ChatMessage) => {
    if (!isSpeaker()) return;
    begin(message);
    haptics.success();
    tellSent(chat, message);
  });
  const hasFelt = useRef(false);
  const feel = useEffectEvent(() => {
    // The first one is what people have opened the chat for.
    if (hasFelt.current && isSpeaker()) haptics.newItem();
    hasFelt.current = true;
  });
  const hearReceived = useEffectEvent((message: ChatMessage) => {
    if (!isSpeaker()) return;
    if (isAssistant(message, config.botUserId)) tellReceived(chat, message);
    if (config.id === 'ehr') {
      captureAnalyticsEvent('medical_record_analyzer_receive_chat_bubble', { chatroom_id: message.channelUrl });
    }
  });
  useEffect(() => {
    begin();
    return listen({ onSent: hearSent, onReceived: feel, onHeard: hearReceived });
  }, [listen]);

  // The file that was chosen on the page before.
  const sendGivenFile = useEffectEvent(async () => {
    const { initialFile } = given;
    if (!initialFile) return;
    onTaken({ initialFile: undefined });
    const sent = await conversation.sendGivenFile(initialFile).catch((error) => {
      reportError(error);
      // Whatever else could not be sent stands in the conversation.
      if (isTooLarge(error)) visit.goOn(() => toast.show(i18n.t('errors.file_too_large'), { type: 'danger' }));
    });
    if (sent && config.id === 'ehr') tellReportSent(sent, initialFile.source);
  });
  const isLoading = useSyncExternalStore(onChange, () => read().isLoading);
  useEffect(() => {
    if (!isLoading) sendGivenFile();
  }, [isLoading]);

  return (
    <ConversationProvider value={conversation}>
      <RepliesProvider value={replies}>
        <EditedProvider value={edited}>
          <View style={styles.fill}>
            <MessageList />
          </View>
          <Composer startText={startText} />
        </EditedProvider>
      </RepliesProvider>
    </ConversationProvider>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
