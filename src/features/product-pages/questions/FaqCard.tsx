/*
 * Draws one question in a gradient card and, if there is an answer, the answer in a tinted box
 * below it. Both halves have the same layout: a round letter badge beside a column with the text
 * and a small secondary line. The gradient is the first child and fills the card, so everything
 * else is drawn over it, and it takes no presses.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { FrequentlyAskedQuestionsSchema } from '@/api/packages/schemas';
import type { TextSize } from '@/elements/fontStyles';
import { LinearGradient } from '@/elements/LinearGradient';
import { disc, roundBottom, triangle } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

/**
 * The letter is hidden from screen readers, which would otherwise read a lone "Q" or "A" before
 * the text.
 */
const Badge = ({ letter, color }: { letter: string; color: string }) => (
  <View style={[styles.badge, { backgroundColor: color }]} aria-hidden>
    <Text text={letter} size="xxss" weight="bold" variant="light" />
  </View>
);

type Props = {
  /**
   * Taken from the schema of the response, so a field that is renamed there fails the type check
   * here.
   */
  question: FrequentlyAskedQuestionsSchema[number]['attributes'];
  /**
   * Sets the question and the answer alike. The lines with the dates stay at `xss`.
   */
  textSize?: TextSize;
  /** Limits the lines of the question and of the answer. By default all are shown. */
  questionNumberOfLines?: number;
  /**
   * Counted apart from the question's limit: `ReviewsAndQuestions` passes 2 for the question and 3
   * for the answer.
   */
  answerNumberOfLines?: number;
  /**
   * Comes after the card's own style, so it can override the border or the growth.
   */
  style?: StyleProp<ViewStyle>;
};

/** A question about a package, with the shop's answer. */
export const FaqCard = ({
  question: { text, user, created_at, answer },
  textSize = 'sm',
  questionNumberOfLines,
  answerNumberOfLines,
  style,
}: Props) => (
  <View style={[styles.card, style]}>
    <LinearGradient
      colors={[colors.gradientFaqCardStart, colors.gradientFaqCardEnd]}
      angle={90}
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, styles.background]}
    />
    <View style={styles.question}>
      <Badge letter="Q" color="#216FD7" />
      <View style={styles.texts}>
        <Text text={text} size={textSize} weight="semibold" numberOfLines={questionNumberOfLines} />
        <Text text={[user, created_at].filter(Boolean).join(' ')} size="xss" variant="secondary" />
      </View>
    </View>
    {answer && (
      <View style={styles.answer}>
        <View style={styles.tip} />
        <Badge letter="A" color="#00B2BF" />
        <View style={styles.texts}>
          <Text text={answer.text} size={textSize} numberOfLines={answerNumberOfLines} />
          <Text text={answer.created_at} size="xss" variant="secondary" />
        </View>
      </View>
    )}
  </View>
);

/**
 * Both badges start at the same distance from the left: 12 of padding in the question, and 4 of
 * margin plus 8 of padding in the answer. The tip rises 7 above the answer, into the 10 that the
 * question leaves free at its bottom, and has the answer's colour so that the two look like one
 * shape.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, borderWidth: 1, borderColor: colors.fillLight, borderRadius: 12 },
  background: { borderRadius: 12 },
  question: { flexDirection: 'row', gap: 10, paddingTop: 16, paddingBottom: 10, paddingHorizontal: 12 },
  texts: { flex: 1, gap: 4 },
  badge: disc(18),
  answer: {
    flexGrow: 1,
    flexDirection: 'row',
    gap: 10,
    marginHorizontal: 4,
    marginBottom: 4,
    paddingTop: 16,
    paddingBottom: 9,
    paddingHorizontal: 8,
    ...roundBottom(12),
    backgroundColor: colors.fillLight,
  },
  /** Points up at the question. */
  tip: { position: 'absolute', top: -7, left: 8, ...triangle('up', colors.fillLight, 7) },
});
