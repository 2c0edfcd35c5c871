import { StyleSheet, View } from 'react-native';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from '@/base/config';
import { Heading } from '@/elements/Heading';
import { PreviewImageCard } from '@/elements/pictures/PreviewImageCard';
import { Text, type TextProps } from '@/elements/Text';
import { type Amounts, formatAmount, NUTRIENTS } from './amounts';
import { NutrientCell } from './NutrientCell';

type Props = { image?: string; name: string; amounts: Amounts; energySize?: TextProps['size'] };

/** A meal's photo, name, energy and nutrients. */
export const MealSummary = ({ image, name, amounts, energySize = 'xxxl' }: Props) => (
  <>
    <PreviewImageCard
      image={image ? { uri: image } : undefined}
      width={DEVICE_WIDTH}
      height={DEVICE_HEIGHT * 0.405}
      radius={0}
    />
    <View style={styles.facts}>
      <Heading text={name} weight="bold" textAlign="center" />
      <Text text={formatAmount(amounts.calories, 'kcal')} size={energySize} weight="bold" textAlign="center" />
      <View style={styles.row}>
        {NUTRIENTS.filter(({ key }) => key !== 'calories').map((nutrient) => (
          <NutrientCell key={nutrient.key} nutrient={nutrient} value={amounts[nutrient.key]} />
        ))}
      </View>
    </View>
  </>
);

const styles = StyleSheet.create({
  facts: { gap: 8, paddingHorizontal: 16, paddingTop: 16 },
  row: { flexDirection: 'row', paddingTop: 8 },
});
