import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { Price } from '../Price';
import { useFormatCardLabel } from '../useFormatCardLabel';

type Props = {
  name: string;
  price?: number;
  /** The price is reduced. */
  rebate?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The package for which a branch is listed. */
export const BranchProductCard = ({ name, price, rebate, onPress, style }: Props) => {
  const formatLabel = useFormatCardLabel();
  return (
    <Pressable
      role="link"
      aria-label={formatLabel([name], { price })}
      style={({ pressed }) => [styles.row, pressed && styles.pressed, style]}
      onPress={onPress}
    >
      <View style={styles.name}>
        <Icon name="product" size={13} variant="brand" />
        <Text text={name} size="xs" weight="medium" numberOfLines={1} style={styles.text} />
      </View>
      {Boolean(price) && <Price price={price} variant={rebate ? 'new' : 'default'} inlinePriceCurrency />}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: {
    minHeight: 33,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: colors.fillPrimary,
  },
  pressed: { opacity: 0.95 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
});
