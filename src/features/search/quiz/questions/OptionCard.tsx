import { Pressable, StyleSheet, View } from 'react-native';
import { ChoiceMark } from '@/catalogue/addons/ChoiceMark';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { Loader } from '@/elements/Loader';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type Props = {
  label: string;
  subtitle?: string;
  isChosen: boolean;
  kind?: 'radio' | 'checkbox';
  /** Shows a spinner instead of the check mark. */
  isBusy?: boolean;
  onPress: () => void;
};

/** One option of a question. */
export const OptionCard = ({ label, subtitle, isChosen, kind = 'radio', isBusy = false, onPress }: Props) => (
  <Pressable
    role={kind}
    aria-checked={isChosen}
    aria-busy={isBusy || undefined}
    style={dimWhenPressed([styles.card, isChosen && styles.chosen])}
    onPress={onPress}
  >
    <View style={styles.texts}>
      <Text text={label} size="lg" weight="semibold" variant={isChosen ? 'brand' : 'primary'} />
      {subtitle && <Text text={subtitle} size="sm" variant="secondary" style={styles.subtitle} />}
    </View>
    {isBusy ? <Loader style={styles.loader} /> : <ChoiceMark isRound={kind === 'radio'} isChecked={isChosen} />}
  </Pressable>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 14,
    borderRadius: 16,
    borderWidth: 2,
    borderColor: colors.fillLight,
    backgroundColor: colors.fillLight,
    ...softShadow(10),
  },
  chosen: { borderColor: colors.fillBrand },
  texts: { flex: 1 },
  subtitle: { marginTop: 4 },
  loader: { width: 20, height: 20 },
});
