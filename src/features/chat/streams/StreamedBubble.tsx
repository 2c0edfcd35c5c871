import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Text } from '@/elements/Text';
import type { ChatMessage } from '@/platform/chat/types';
import { bubbleStyles } from '../bubbles/bubbleStyles';
import { useConversation } from '../conversation/Conversation';
import { Paragraphs } from '../links/Paragraphs';
import { useChatState } from '../replies/ReplyState';
import { streamOf } from '../replies/streamedAnswer';
import { answerParts, wholeAnswer } from './answerParts';
import { BusyDots } from './BusyDots';
import { FadingText } from './FadingText';
import { useStreamedAnswer } from './useStreamedAnswer';

/** Only the last paragraph is still being written: those before it are drawn once. */
const GrowingWords = ({ text }: { text: string }) => {
  const end = text.lastIndexOf('\n');
  return (
    <View style={[bubbleStyles.words, bubbleStyles.ofAssistant]}>
      {end >= 0 && <Paragraphs text={text.slice(0, end)} />}
      <FadingText text={text.slice(end + 1)} style={bubbleStyles.text} />
    </View>
  );
};

type Props = {
  message: ChatMessage;
  /** It was called off: what has come is shown, and no more asked for. */
  isStopped: boolean;
};

/** An answer while it is written; once it is whole, its message holds the words and is drawn like any other. */
export const StreamedBubble = ({ message, isStopped }: Props) => {
  const { i18n } = useI18n();
  const { fillIn } = useConversation();
  const { onAnswerEnd } = useChatState();
  const { data, isError, isFetching, refetch } = useStreamedAnswer(streamOf(message.text)?.address ?? '', !isStopped);
  const chunks = data?.chunks ?? [];
  const isDone = data?.isDone ?? false;
  const hasBroken = isError && !isFetching;

  const finish = useEffectEvent(() => {
    onAnswerEnd(message.id);
    if (isDone) fillIn(message.id, wholeAnswer(chunks));
  });
  useEffect(() => {
    if (isDone || hasBroken) finish();
  }, [isDone, hasBroken]);

  return (
    <View style={styles.answer}>
      {answerParts(chunks).map(({ kind, text }, index) =>
        kind === 'words' ? (
          <GrowingWords key={index} text={text} />
        ) : (
          <FadingText key={index} text={text} variant="secondary" numberOfLines={1} />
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
        (isFetching || !isStopped) && <BusyDots />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  answer: { flexShrink: 1, gap: 12, alignItems: 'flex-start' },
  broken: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  reason: { flexShrink: 1 },
});
