import { StyleSheet, View } from 'react-native';
import { BrandGradient } from '@/elements/BrandGradient';
import { Icon } from '@/elements/Icon';
import { colors } from '@/elements/theme';

const Filling = ({ isRound }: { isRound: boolean }) => (
  <BrandGradient style={isRound ? styles.dot : styles.square}>
    {!isRound && <Icon name="checkmark" size={11} variant="light" />}
  </BrandGradient>
);

/** The picture of a radio button (`isRound`) or a checkbox. */
export const ChoiceMark = ({ isRound, isChecked }: { isRound: boolean; isChecked: boolean }) => (
  <View style={[styles.frame, isRound && styles.round, isChecked && styles.checked]}>
    {isChecked && <Filling isRound={isRound} />}
  </View>
);

const styles = StyleSheet.create({
  frame: {
    width: 20,
    height: 20,
    borderWidth: 1.25,
    borderRadius: 2,
    borderColor: colors.fillQuinary,
    backgroundColor: colors.fillLight,
  },
  round: { borderRadius: 10, padding: 3 },
  checked: { borderColor: colors.fillBrand },
  dot: { flex: 1, borderRadius: 10 },
  square: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
