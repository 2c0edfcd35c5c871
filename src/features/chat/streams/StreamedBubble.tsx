import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { BusyDots } from '@/elements/BusyDots';
import { Button } from '@/elements/Button';
import { Text } from '@/elements/Text';
import { bubbleStyles } from '../bubbles/bubbleStyles';
import type { MessageBubbleProps } from '../bubbles/MessageBubbleProps';
import { useConversation } from '../conversation/Conversation';
import { decodeHtmlEntities } from '../links/decodeHtmlEntities';
import { Paragraphs } from '../links/Paragraphs';
import { useLinkTargets } from '../links/useLinkTargets';
import { useChatState } from '../replies/ChatState';
import { streamOf } from '../replies/streamedAnswer';
import { type AnswerPart, answerParts, wholeAnswer } from './answerParts';
import { FadeInText } from './FadeInText';
import { useStreamedAnswer } from './useStreamedAnswer';

type WordsProps = Pick<MessageBubbleProps, 'onPress' | 'onLongPress'> & { text: string; isWhole: boolean };

/** While an answer is being written only its last paragraph changes: the earlier ones are drawn once. */
const Words = ({ text, isWhole, ...presses }: WordsProps) => {
  const targets = useLinkTargets(isWhole ? text : '');
  const end = isWhole ? text.length : text.lastIndexOf('\n');
  return (
    <Pressable {...presses} style={[bubbleStyles.words, bubbleStyles.ofAssistant, styles.words]}>
      {end >= 0 && <Paragraphs text={text.slice(0, end)} targets={targets} onLongPress={presses.onLongPress} />}
      {!isWhole && <FadeInText text={text.slice(end + 1)} style={bubbleStyles.text} />}
    </Pressable>
  );
};

type Props = Pick<MessageBubbleProps, 'message' | 'onPress' | 'onLongPress'> & {
  /** The user has stopped the answer: no more is fetched. Only specialists' chats still show it, see `MessageRow`. */
  isStopped: boolean;
};

/** A streamed answer. Once it is complete, the message itself holds its words. */
export const StreamedBubble = ({ message, isStopped, ...presses }: Props) => {
  const { i18n } = useI18n();
  const { fillIn } = useConversation();
  const { onAnswerEnd } = useChatState();
  const stream = streamOf(message.text);
  const isWhole = stream === undefined;
  const { data, isError, isFetching, refetch } = useStreamedAnswer(stream?.address ?? '', !isStopped);
  const chunks = data?.chunks ?? [];
  const isDone = data?.isDone ?? false;
  const hasBroken = !isWhole && isError && !isFetching;
  const parts: AnswerPart[] = isWhole
    ? [{ kind: 'words', text: decodeHtmlEntities(message.text) }]
    : answerParts(chunks);

  const finish = useEffectEvent(() => {
    onAnswerEnd(message.id);
    if (isDone) fillIn(message.id, wholeAnswer(chunks));
  });
  useEffect(() => {
    if (!isWhole && (isDone || hasBroken)) finish();
  }, [isWhole, isDone, hasBroken]);

  return (
    <View style={styles.answer}>
      {parts.map(({ kind, text }, index) =>
        kind === 'words' ? (
          <Words key={index} text={text} isWhole={isWhole} {...presses} />
        ) : (
          <FadeInText key={index} text={text} variant="secondary" numberOfLines={1} />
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
        !isWhole && (isFetching || !isStopped) && <BusyDots />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  answer: { flexShrink: 1, gap: 12, alignItems: 'flex-start' },
  // In a browser, a long link would make it wider than the screen.
  words: { maxWidth: '100%' },
  broken: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  reason: { flexShrink: 1 },
});
