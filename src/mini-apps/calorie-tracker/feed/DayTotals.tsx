import { StyleSheet, View } from 'react-native';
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
  <>
    {/* Hides the part of the list below the card. */}
    <View style={[styles.ground, { height: bottom + ROUND }]} />
    <View role="region" aria-label={title} style={[styles.card, { bottom }]}>
      <Text text={title} weight="bold" textAlign="center" />
      <View style={styles.row}>
        {NUTRIENTS.map((nutrient) => (
          <NutrientCell key={nutrient.key} nutrient={nutrient} value={totals[nutrient.key]} />
        ))}
      </View>
    </View>
  </>
);

const ROUND = 16;

const styles = StyleSheet.create({
  ground: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: colors.fillLight },
  card: {
    position: 'absolute',
    left: 12,
    right: 12,
    height: TOTALS_HEIGHT,
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: moderateScale(4),
    borderRadius: ROUND,
    backgroundColor: '#EBF2F5',
    ...heavyShadow({ blur: 10, y: 2, opacity: 0.1 }),
  },
  row: { flexDirection: 'row' },
});
