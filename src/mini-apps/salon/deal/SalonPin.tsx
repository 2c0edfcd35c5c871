import { StyleSheet, View } from 'react-native';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { MapPin } from '@/platform/map/MapPin';
import type { Position } from '@/platform/position/types';

/** Marks the salon on a map with its name. */
export const SalonPin = ({ name, coordinates }: { name: string; coordinates: Position }) => (
  <MapPin {...coordinates} anchor={{ x: 0.5, y: 1 }} zIndex={1}>
    <View style={styles.pin}>
      <View style={styles.body}>
        <Text text={name} size="sm" weight="semibold" variant="light" numberOfLines={1} />
      </View>
      <View style={styles.pointer} />
    </View>
  </MapPin>
);

const styles = StyleSheet.create({
  pin: { alignItems: 'center' },
  body: {
    maxWidth: 220,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 12,
    backgroundColor: colors.fillBrand,
    ...softShadow(12),
  },
  pointer: {
    borderLeftWidth: 7,
    borderRightWidth: 7,
    borderTopWidth: 9,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: colors.fillBrand,
  },
});
