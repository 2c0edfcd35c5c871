import type { ReactNode, Ref } from 'react';

/** A part of the earth by its middle and its height and width, in degrees. */
export type Region = { latitude: number; longitude: number; latitudeDelta: number; longitudeDelta: number };

export type MapViewRef = { animateToRegion: (region: Region, duration?: number) => void };

export type MapViewProps = {
  initialRegion: Region;
  /** The map has come to rest, after a finger or after a move of the app's. */
  onRegionChangeComplete?: (region: Region, isGesture: boolean) => void;
  /** The map was pressed beside its pins. */
  onPress?: () => void;
  /** A picture of a place, as it were: no finger moves it, and the page scrolls under it. */
  isStill?: boolean;
  /** Seen from above, in place of the drawn map. */
  isSatellite?: boolean;
  /** `MapPin`s. */
  children?: ReactNode;
  ref?: Ref<MapViewRef>;
};

export type MapPinProps = {
  latitude: number;
  longitude: number;
  /** Which point of the drawing stands on the place: 0.5 and 1 are the middle of its bottom edge. */
  anchor: { x: number; y: number };
  zIndex?: number;
  label?: string;
  onPress?: () => void;
  /** Drawn anew when this changes; a phone's map keeps a picture of each pin. */
  version?: string;
  /** The drawing moves: a phone's map then draws it all the time, which is dear. */
  isMoving?: boolean;
  children: ReactNode;
};

/** A part of the earth around a place, by its radius in metres. */
export type MapCircleProps = { latitude: number; longitude: number; radius: number; color: string; fill: string };
