import { format } from 'date-fns/format';
import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { PreviewImageCard } from '@/elements/pictures/PreviewImageCard';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { formatAmount } from '../amounts';
import { useMealPicture } from '../api/meals';
import { mealName } from '../mealName';
import { MEAL_HEIGHT } from './feedRows';
import type { DatedMeal } from './mealDays';

type Props = DatedMeal & { isLast: boolean; onPress: (id: string) => void };

export const MealRow = ({ meal, moment, isLast, onPress }: Props) => {
  const { i18n } = useI18n();
  const { data } = useMealPicture(meal.thumbnailName);
  const name = mealName(meal, i18n);
  const energy = formatAmount(meal.calories, 'kcal');
  const time = format(moment, 'HH:mm');
  return (
    <Pressable
      role="button"
      aria-label={`${name}, ${energy}, ${time}`}
      style={({ pressed }) => [styles.row, !isLast && styles.line, pressed && styles.pressed]}
      onPress={() => onPress(meal.id)}
    >
      <PreviewImageCard image={data?.imageUrl ? { uri: data.imageUrl } : undefined} />
      <View style={styles.middle}>
        <Text text={energy} weight="bold" />
        <Text text={name} size="sm" variant="weak" numberOfLines={1} />
      </View>
      <Text text={time} size="xss" variant="secondary" />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: { height: MEAL_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 12, marginHorizontal: 16 },
  line: { borderBottomWidth: 1, borderBottomColor: colors.borderDefault },
  pressed: { opacity: 0.4 },
  middle: { flex: 1, gap: 2 },
});
