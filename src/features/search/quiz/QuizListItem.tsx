import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { QuizItemSchema } from '@/api/quiz/schemas';
import { DEVICE_HEIGHT } from '@/base/config';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { Icon } from '@/elements/Icon';
import { moderateScale } from '@/elements/scaling';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { QuizPicture } from './pictures/QuizPicture';

type Props = { item: QuizItemSchema; onPress: () => void };

/** One of the quizzes. Four of them fill the page. */
export const QuizListItem = ({ item: { quiz_type, title, description }, onPress }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  const minHeight = (DEVICE_HEIGHT * 0.75 - 36 - top - bottom) / 4 - GAP;
  return (
    <Pressable role="button" style={dimWhenPressed([styles.card, { minHeight }])} onPress={onPress}>
      <QuizPicture size={moderateScale(60)} quizType={quiz_type} />
      <View style={styles.texts}>
        <Text text={title} size="lg" weight="semibold" />
        <Text text={description} size="xs" variant="secondary" />
      </View>
      <Icon name="arrowRight" size={18} />
    </Pressable>
  );
};

const GAP = 10;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 16,
    backgroundColor: colors.fillLight,
    ...softShadow(10),
  },
  texts: { flex: 1, gap: 4 },
});
