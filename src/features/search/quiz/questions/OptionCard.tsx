import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { BrandGradient } from '@/elements/BrandGradient';
import { Icon } from '@/elements/Icon';
import { Loader } from '@/elements/Loader';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type Kind = 'radio' | 'checkbox';

type Props = {
  label: string;
  subtitle?: string;
  isChosen: boolean;
  kind?: Kind;
  /** What the press began is still going on. */
  isBusy?: boolean;
  onPress: () => void;
};

const Mark = ({ kind, isChosen }: { kind: Kind; isChosen: boolean }) => (
  <View style={[styles.mark, styles[kind], isChosen && styles.chosen]}>
    {isChosen && (
      <BrandGradient style={kind === 'radio' ? styles.dot : styles.square}>
        {kind === 'checkbox' && <Icon name="checkmark" size={12} variant="light" />}
      </BrandGradient>
    )}
  </View>
);

/** One answer to choose. */
export const OptionCard = ({ label, subtitle, isChosen, kind = 'radio', isBusy = false, onPress }: Props) => (
  <TouchableOpacity
    role={kind}
    aria-checked={isChosen}
    aria-busy={isBusy || undefined}
    activeOpacity={kind === 'radio' ? 0.65 : 0.7}
    style={[styles.card, isChosen && styles.chosen]}
    onPress={onPress}
  >
    <View style={styles.texts}>
      <Text text={label} size="lg" weight="semibold" variant={isChosen ? 'brand' : 'primary'} />
      {subtitle && <Text text={subtitle} size="sm" variant="secondary" style={styles.subtitle} />}
    </View>
    {isBusy ? <Loader style={styles.loader} /> : <Mark kind={kind} isChosen={isChosen} />}
  </TouchableOpacity>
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
  mark: { width: 20, height: 20, borderWidth: 1, borderColor: colors.fillQuinary },
  radio: { borderRadius: 10 },
  checkbox: { borderRadius: 2, overflow: 'hidden' },
  dot: { position: 'absolute', top: 2, right: 2, bottom: 2, left: 2, borderRadius: 7 },
  square: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
