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
    // Otherwise `onPress` of the map is called, too.
    stopPropagation={onPress !== undefined}
  >
    {/* The map draws a snapshot of the first view inside. Android would optimise this one away if it were collapsable. */}
    <View collapsable={false}>{children}</View>
  </Marker>
);
