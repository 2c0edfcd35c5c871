import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/catalogue/createNumberFormatter';
import { useCurrencyLabel } from '@/catalogue/useCurrencyLabel';
import { LinearGradient } from '@/elements/LinearGradient';
import { triangle } from '@/elements/shapes';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { MapPin } from '@/platform/map/MapPin';
import type { LatLng } from './region';

type Props = { place: LatLng; name: string; prices?: number[]; isSelected: boolean; onPress: () => void };

/** A pin with a clinic's prices. */
export const MapMarker = ({ place, name, prices: [low = 0, high = 0] = [], isSelected, onPress }: Props) => {
  const from = formatNumber(low);
  const to = formatNumber(high);
  const isRange = low > 0 && high > 0 && from !== to;
  const last = useCurrencyLabel(isRange ? to : from);
  const text = low > 0 || high > 0 ? `${isRange ? `${from} - ` : ''}${last}` : '';
  const [small, large] = text ? [styles.base, styles.large] : [styles.empty, styles.largeEmpty];

  return (
    <MapPin
      latitude={place.lat}
      longitude={place.lng}
      anchor={{ x: 0.5, y: 1.1 }}
      zIndex={isSelected ? 99_999 : 0}
      label={`${name} ${text}`.trim()}
      version={`${isSelected} ${text}`}
      onPress={isSelected ? undefined : onPress}
    >
      <View style={styles.pin}>
        <View style={[styles.body, isSelected ? [large, styles.selected] : small]}>
          {isSelected && (
            <LinearGradient
              colors={[colors.gradientMarkerStart, colors.gradientMarkerEnd]}
              locations={[0.02, 1]}
              angle={71}
              style={[StyleSheet.absoluteFill, styles.round]}
            />
          )}
          {text !== '' && (
            <Text
              text={text}
              size={isSelected ? 'sm' : 'xs'}
              weight={isSelected ? 'semibold' : 'medium'}
              variant={isSelected ? 'light' : 'primary'}
              textAlign="center"
              numberOfLines={1}
            />
          )}
        </View>
        <View style={isSelected ? triangle('down', colors.fillBrand, 5.5, 5) : triangle('down', colors.fillLight, 4)} />
      </View>
    </MapPin>
  );
};

const styles = StyleSheet.create({
  pin: { alignItems: 'center', paddingTop: 10 },
  body: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: colors.fillLight,
    ...softShadow(12),
  },
  round: { borderRadius: 12 },
  base: { minWidth: 110, minHeight: 66 },
  empty: { minWidth: 110, minHeight: 46 },
  large: { minWidth: 144, minHeight: 83 },
  largeEmpty: { minWidth: 144, minHeight: 60 },
  selected: { backgroundColor: colors.fillBrand },
});
