import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { IconButton } from '@/elements/IconButton';
import { Text } from '@/elements/Text';
import { useOneAtATime } from '@/elements/useOneAtATime';
import type { BottomSheetRef } from '@/elements/windows/BottomSheet';
import { reportError } from '@/platform/errorReports/reportError';
import { createSpotPause } from '@/platform/gestures/pressPause';
import { useChatConfig } from '../apps/ChatConfig';
import { useConversation, useConversationState } from '../conversation/Conversation';
import { useChatState } from '../replies/ChatState';
import { STOP_COMMAND } from '../replies/streamedAnswer';
import { AttachmentSheet } from '../sheet/AttachmentSheet';
import { useChatToast } from '../useChatToast';
import { useEditedMessage } from './EditedMessage';
import { EditInput } from './EditInput';
import { MessageField } from './MessageField';
import { RoundButton } from './RoundButton';
import { useSendFile } from './useSendFile';

/** The page's transition has ended by then: the keyboard can open. */
const FOCUS_DELAY_MS = 550;

/** Nobody reacts faster than this to a button that has changed. */
const REACTION_MS = 350;

type Props = {
  /** A question to start with. It is put into the field, and only the user sends it. */
  startText: string;
};

/** The input area of a chat. While an old message is being edited, the draft of a new one is kept. */
export const Composer = ({ startText }: Props) => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const { id } = useChatConfig();
  const { sendText, setTyping } = useConversation();
  const { channel, messages } = useConversationState();
  const [edited] = useEditedMessage();
  const { isAiGenerating, isAgentMode } = useChatState();
  const { send: sendFile, isUploading } = useSendFile();
  const { run } = useOneAtATime();
  const [draft, setDraft] = useState(startText);
  const field = useRef<TextInput>(null);
  const sheet = useRef<BottomSheetRef>(null);

  const isClosed = (channel.isFrozen && !channel.isOperator) || channel.isMuted;
  /** Only while the stop command is pending: if it fails, the answer is still being written. */
  const isStopping = messages.some(({ text, status }) => text === STOP_COMMAND && status === 'pending');
  const isGenerating = isAiGenerating && !isAgentMode && !isStopping;
  const canAttach = !isClosed && !isUploading && !isGenerating;

  const focus = useEffectEvent(() => {
    if (draft) field.current?.focus();
  });
  useEffect(() => {
    const timer = setTimeout(() => focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  const notifyTyping = useEffectEvent(setTyping);
  useEffect(() => notifyTyping(draft !== ''), [draft]);

  const showToast = useChatToast();
  const answeredAt = useRef(0);
  useEffect(() => {
    if (!isGenerating) answeredAt.current = performance.now();
  }, [isGenerating]);

  /** A message that couldn't be sent stays in the conversation, where it can be sent again. */
  const deliver = async (words: string) => {
    // "Stop" and "Send" replace each other in the same spot: a second tap must not hit the other one.
    const pauseSpot = createSpotPause();
    try {
      await sendText(words);
    } catch (error) {
      reportError(error);
      showToast('errors.send_message');
    }
    pauseSpot();
  };
  const send = () => {
    // The answer has only just ended: the press was meant for "Stop".
    if (performance.now() - answeredAt.current < REACTION_MS) return;
    deliver(draft);
    setDraft('');
    field.current?.blur();
  };
  const stop = () => {
    deliver(STOP_COMMAND);
    field.current?.blur();
  };

  const reason = i18n.t(channel.isMuted ? 'texts.muted_in_chat' : 'texts.chat_not_available');

  return (
    <View style={{ paddingBottom: bottom + 8 }}>
      {edited && <EditInput key={edited.id} message={edited} />}
      <View style={edited && styles.hidden}>
        {isClosed && draft !== '' && (
          <Text text={reason} size="xs" variant="secondary" textAlign="center" style={styles.reason} />
        )}
        <MessageField
          ref={field}
          value={draft}
          editable={!isUploading}
          placeholder={isClosed ? reason : i18n.t('inputs.ask_anything_you_want')}
          onChangeText={setDraft}
        >
          <IconButton
            aria-label={i18n.t('buttons.attach_file')}
            disabled={!canAttach}
            loading={isUploading}
            style={[styles.attach, !canAttach && styles.faded]}
            onPress={() => {
              field.current?.blur();
              sheet.current?.present();
            }}
          >
            <Icon name={id === 'ehr' ? 'uploadDocument' : 'sendPicture'} size={25} />
          </IconButton>
          {isGenerating ? (
            <RoundButton
              icon="stop"
              name={i18n.t('buttons.stop_answer')}
              disabled={isClosed}
              onPress={() => run(stop)}
            />
          ) : (
            <RoundButton
              icon="plain"
              name={i18n.t('buttons.send_message')}
              disabled={isClosed || draft.trim() === ''}
              onPress={() => run(send)}
            />
          )}
        </MessageField>
      </View>
      <AttachmentSheet ref={sheet} isForReport={id === 'ehr'} onChoose={sendFile} />
    </View>
  );
};

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  reason: { paddingHorizontal: 24, paddingBottom: 6 },
  attach: { marginBottom: 7 },
  faded: { opacity: 0.25 },
});
