import { View } from 'react-native';
import { Marker } from 'react-native-maps';
import type { MapPinProps } from './types';

export const MapPin = ({
  latitude,
  longitude,
  anchor,
  zIndex,
  label,
  onPress,
  version,
  isMoving = false,
  children,
}: MapPinProps) => (
  <Marker
    key={version}
    coordinate={{ latitude, longitude }}
    anchor={anchor}
    zIndex={zIndex}
    accessibilityLabel={label}
    tappable={onPress !== undefined}
    tracksViewChanges={isMoving}
    onPress={onPress}
    // Or the map hears of it, too.
    stopPropagation={onPress !== undefined}
  >
    {/* The map takes a picture of the first view inside: the phone would leave out one that only holds the others. */}
    <View collapsable={false}>{children}</View>
  </Marker>
);
