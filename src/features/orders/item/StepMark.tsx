import { StyleSheet, View } from 'react-native';
import { Icon } from '@/elements/Icon';
import { disc } from '@/elements/shapes';
import { colors } from '@/elements/theme';
import type { StepState } from './journeyRules';

/** The mark for a step's state, and the line to the next step. */
export const StepMark = ({ state, isLast }: { state: StepState; isLast: boolean }) => (
  <View style={styles.column}>
    <View style={[styles.circle, styles[state]]}>
      {state === 'completed' && <Icon name="checkmark" size={10} variant="light" />}
    </View>
    {!isLast && <View style={[styles.line, state === 'completed' && styles.walked]} />}
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', width: 24 },
  circle: { ...disc(24), borderWidth: 2 },
  completed: { borderColor: colors.borderBrand, backgroundColor: colors.borderBrand },
  current: { borderColor: colors.borderBrand },
  pending: { borderColor: colors.borderDefault },
  line: { flex: 1, width: 2, minHeight: 12, backgroundColor: colors.borderDefault },
  walked: { backgroundColor: colors.borderBrand },
});
