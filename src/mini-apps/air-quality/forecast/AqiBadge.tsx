import { StyleSheet, View } from 'react-native';
import { Text } from '@/elements/Text';
import { bandTextShadow } from '../bandTextShadow';
import { colorOf } from '../scale/bands';
import { formatAsIs } from '../scale/formatValue';

export const AqiBadge = ({ aqi }: { aqi?: number }) => (
  <View style={[styles.badge, { backgroundColor: colorOf(aqi) }]}>
    <Text text={formatAsIs(aqi)} size="sm" weight="bold" variant="light" textAlign="center" style={bandTextShadow} />
  </View>
);

const styles = StyleSheet.create({
  badge: { minWidth: 42, paddingHorizontal: 8, paddingVertical: 3, borderRadius: 12 },
});
