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
  >
    {children}
  </Marker>
);
