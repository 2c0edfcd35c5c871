import { StyleSheet, View } from 'react-native';
import { useCartItemsCount } from '@/api/cart/useCartItemsCount';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

/** The number of items in the cart, on the corner of the button around it. */
export const CartBadge = () => {
  const count = useCartItemsCount();
  if (count <= 0) return null;
  return (
    <View pointerEvents="none" style={styles.badge}>
      <Text
        text={count > 9 ? '9+' : String(count)}
        size="xxxss"
        weight="medium"
        variant="light"
        textAlign="center"
        style={styles.count}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -2,
    right: -2,
    minWidth: 16,
    height: 16,
    borderRadius: 8,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.fillError,
  },
  count: { fontSize: 9, lineHeight: 17 },
});
