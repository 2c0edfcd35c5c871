import type { ReactNode, Ref } from 'react';

/** A map area by its centre, height and width, in degrees. */
export type Region = { latitude: number; longitude: number; latitudeDelta: number; longitudeDelta: number };

export type MapViewRef = { animateToRegion: (region: Region, duration?: number) => void };

export type MapViewProps = {
  initialRegion: Region;
  /** Called when the map has stopped moving. `isGesture` is false if the app moved it. */
  onRegionChangeComplete?: (region: Region, isGesture: boolean) => void;
  /** Called when the map is pressed, but not on a pin. */
  onPress?: () => void;
  /** A static map: it can't be moved, and touches scroll the page. */
  isStill?: boolean;
  /** Shows satellite pictures instead of the drawn map. */
  isSatellite?: boolean;
  /** Shows the phone's own position as a dot, if the user has allowed it. */
  showsUserLocation?: boolean;
  /** The user can turn and tilt the map. Only on the phone. */
  isRotatable?: boolean;
  /** `MapPin`s. */
  children?: ReactNode;
  ref?: Ref<MapViewRef>;
};

export type MapPinProps = {
  latitude: number;
  longitude: number;
  /** The point of the pin's picture that marks the place: { x: 0.5, y: 1 } is the middle of its bottom edge. */
  anchor: { x: number; y: number };
  zIndex?: number;
  label?: string;
  onPress?: () => void;
  /** Redraws the pin when it changes: a phone's map keeps a picture of each pin. */
  version?: string;
  /** The pin is animated. A phone's map then redraws it all the time, which is expensive. */
  isMoving?: boolean;
  children: ReactNode;
};

/** A circle on the map. `radius` is in metres. */
export type MapCircleProps = { latitude: number; longitude: number; radius: number; color: string; fill: string };
