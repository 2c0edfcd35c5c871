import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Text } from '@/elements/Text';
import '@/elements/texts';
import type { ChatMessage } from '@/platform/chat/types';
import { bubbleStyles } from '../bubbles/bubbleStyles';
import { useConversation } from '../conversation/Conversation';
import { useChatState } from '../replies/ReplyState';
import { streamOf } from '../replies/streamedAnswer';
import { answerParts, wholeAnswer } from './answerParts';
import { BusyDots } from './BusyDots';
import { useStreamedAnswer } from './useStreamedAnswer';

/** An answer while it is written; once it is whole, its message holds the words and is drawn like any other. */
export const StreamedBubble = ({ message }: { message: ChatMessage }) => {
  const { i18n } = useI18n();
  const { fillIn } = useConversation();
  const { updateChatState } = useChatState();
  const { data, isError, isFetching, refetch } = useStreamedAnswer(streamOf(message.text)?.address ?? '', true);
  const chunks = data?.chunks ?? [];
  const isDone = data?.isDone ?? false;

  const finish = useEffectEvent(() => {
    updateChatState({ showTypingIndicator: false, isAiGenerating: false, isAgentMode: false });
    fillIn(message.id, wholeAnswer(chunks));
  });
  useEffect(() => {
    if (isDone) finish();
  }, [isDone]);

  const hasBroken = isError && !isFetching;
  return (
    <View style={styles.answer}>
      {answerParts(chunks).map(({ kind, text }, index) =>
        kind === 'words' ? (
          <View key={index} style={[bubbleStyles.words, bubbleStyles.ofAssistant]}>
            <Text text={text} style={bubbleStyles.text} />
          </View>
        ) : (
          <Text key={index} text={text} variant="secondary" numberOfLines={1} />
        ),
      )}
      {hasBroken ? (
        <View style={styles.broken}>
          <Text text={i18n.t('texts.something_went_wrong')} size="sm" variant="error" style={styles.reason} />
          <Button
            text={i18n.t('buttons.retry_loading')}
            size="sm"
            variant="secondary"
            fullWidth={false}
            onPress={() => refetch()}
          />
        </View>
      ) : (
        <BusyDots />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  answer: { flexShrink: 1, gap: 12, alignItems: 'flex-start' },
  broken: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  reason: { flexShrink: 1 },
});
