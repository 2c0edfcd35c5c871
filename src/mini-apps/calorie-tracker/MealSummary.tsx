import { StyleSheet, View } from 'react-native';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from '@/base/config';
import { Heading } from '@/elements/Heading';
import { PreviewImageCard } from '@/elements/pictures/PreviewImageCard';
import { Text } from '@/elements/Text';
import { type Amounts, formatAmount, NUTRIENTS } from './amounts';
import { NutrientCell } from './NutrientCell';

/** The height to keep free below the photo: for the texts, with a name of two lines, the comments and the buttons. */
const REST = 504;

type Props = { image?: string; name: string; amounts: Amounts };

/** A meal's photo, name, energy and nutrients. */
export const MealSummary = ({ image, name, amounts }: Props) => (
  <>
    <PreviewImageCard
      image={image ? { uri: image } : undefined}
      width={DEVICE_WIDTH}
      height={Math.min(DEVICE_HEIGHT * 0.36, DEVICE_HEIGHT - REST)}
      radius={0}
    />
    <View style={styles.facts}>
      <Heading text={name} weight="bold" textAlign="center" />
      <Text text={formatAmount(amounts.calories, 'kcal')} size="xxxl" weight="bold" textAlign="center" />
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
