import { StyleSheet, View } from 'react-native';
import { Text } from '@/elements/Text';
import { onBandColor } from '../onBandColor';
import { bandOf } from '../scale/bands';

export const AqiBadge = ({ aqi = 0 }: { aqi?: number }) => (
  <View style={[styles.badge, { backgroundColor: bandOf(aqi).color }]}>
    <Text text={String(aqi)} size="sm" weight="bold" variant="light" textAlign="center" style={onBandColor} />
  </View>
);

const styles = StyleSheet.create({
  badge: { minWidth: 42, paddingHorizontal: 8, paddingVertical: 3, borderRadius: 12 },
});
