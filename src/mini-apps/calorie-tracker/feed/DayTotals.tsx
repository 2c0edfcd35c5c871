import { StyleSheet, View } from 'react-native';
import { hexToRgba } from '@/elements/colors/hexToRgba';
import { heavyShadow } from '@/elements/heavyShadow';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { type Amounts, NUTRIENTS } from '../amounts';
import { NutrientCell } from '../NutrientCell';

export const TOTALS_HEIGHT = 122;

type Props = { title: string; totals: Amounts; bottom: number };

/** A card with the totals of the day that is in view. */
export const DayTotals = ({ title, totals, bottom }: Props) => (
  <View role="region" aria-label={title} style={[styles.card, { bottom }]}>
    <Text text={title} weight="bold" textAlign="center" />
    <View style={styles.row}>
      {NUTRIENTS.map((nutrient) => (
        <NutrientCell key={nutrient.key} nutrient={nutrient} value={totals[nutrient.key]} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: 12,
    right: 12,
    height: TOTALS_HEIGHT,
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: moderateScale(4),
    borderRadius: 16,
    backgroundColor: hexToRgba(colors.fillGrayLight, 0.94),
    ...heavyShadow({ blur: 10, y: 2, opacity: 0.1 }),
  },
  row: { flexDirection: 'row' },
});
