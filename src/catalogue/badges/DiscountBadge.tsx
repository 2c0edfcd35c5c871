import { StyleSheet, View } from 'react-native';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

export const DiscountBadge = ({ percent }: { percent: number }) => (
  <View style={styles.badge}>
    <Text text={`-${percent}%`} size="xxss" weight="medium" variant="error" />
  </View>
);

const styles = StyleSheet.create({
  badge: {
    height: 18,
    justifyContent: 'center',
    paddingHorizontal: 5,
    borderRadius: 4,
    backgroundColor: colors.gradientBadgeDiscountStart,
  },
});
