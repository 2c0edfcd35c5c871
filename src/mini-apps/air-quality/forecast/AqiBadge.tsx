import { StyleSheet, View } from 'react-native';
import { Text } from '@/elements/Text';
import { onBandColor } from '../onBandColor';
import { colorOf } from '../scale/bands';
import { asIs } from '../scale/writeValue';

export const AqiBadge = ({ aqi }: { aqi?: number }) => (
  <View style={[styles.badge, { backgroundColor: colorOf(aqi) }]}>
    <Text text={asIs(aqi)} size="sm" weight="bold" variant="light" textAlign="center" style={onBandColor} />
  </View>
);

const styles = StyleSheet.create({
  badge: { minWidth: 42, paddingHorizontal: 8, paddingVertical: 3, borderRadius: 12 },
});
