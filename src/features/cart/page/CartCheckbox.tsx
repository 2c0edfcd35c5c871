import { Pressable, StyleSheet, View } from 'react-native';
import { BrandGradient } from '@/elements/BrandGradient';
import { HitSlop } from '@/elements/HitSlop';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type Props = { isOn: boolean; disabled: boolean; label: string; isLabelShown?: boolean; onPress: () => void };

/** Selects one package, or all packages of a brand, for the payment. */
export const CartCheckbox = ({ isOn, disabled, label, isLabelShown = false, onPress }: Props) => (
  <Pressable
    role="checkbox"
    aria-checked={isOn}
    aria-label={label}
    disabled={disabled}
    style={styles.row}
    onPress={onPress}
  >
    <HitSlop />
    <View style={[styles.circle, isOn && styles.on]}>
      {isOn && (
        <BrandGradient style={[StyleSheet.absoluteFill, styles.filling]}>
          <Icon name="checkmark" size={10} variant="light" />
        </BrandGradient>
      )}
    </View>
    {isLabelShown && <Text text={label} size="lg" weight="medium" numberOfLines={1} style={styles.label} />}
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  circle: {
    width: 19,
    height: 19,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.borderDefault,
    overflow: 'hidden',
  },
  on: { borderColor: colors.borderBrand },
  filling: { alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1 },
});
