import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import SystemMap, { PROVIDER_GOOGLE } from 'react-native-maps';
import { mapStyle } from './mapStyle';
import type { MapViewProps, Region } from './types';

export const MapView = ({
  initialRegion,
  onRegionChangeComplete,
  onPress,
  isStill = false,
  isSatellite = false,
  showsUserLocation = false,
  isRotatable = false,
  children,
  ref,
}: MapViewProps) => {
  const map = useRef<SystemMap>(null);
  useImperativeHandle(ref, () => ({
    animateToRegion: (region, duration) => map.current?.animateToRegion(region, duration),
  }));
  return (
    <SystemMap
      ref={map}
      provider={PROVIDER_GOOGLE}
      customMapStyle={mapStyle}
      mapType={isSatellite ? 'satellite' : 'standard'}
      initialRegion={initialRegion}
      loadingEnabled
      loadingIndicatorColor="#338BFF"
      loadingBackgroundColor="#F5F8FA"
      moveOnMarkerPress={false}
      scrollEnabled={!isStill}
      zoomEnabled={!isStill}
      showsUserLocation={showsUserLocation}
      rotateEnabled={isRotatable}
      pitchEnabled={isRotatable}
      showsCompass={isRotatable}
      showsMyLocationButton={false}
      showsIndoors={false}
      showsIndoorLevelPicker={false}
      showsPointsOfInterests={false}
      showsScale={false}
      showsTraffic={false}
      toolbarEnabled={false}
      zoomControlEnabled={false}
      zoomTapEnabled={false}
      userInterfaceStyle="light"
      style={StyleSheet.absoluteFill}
      onPress={onPress && (() => onPress())}
      onRegionChangeComplete={(region: Region, { isGesture = false }: { isGesture?: boolean }) =>
        onRegionChangeComplete?.(region, isGesture)
      }
    >
      {children}
    </SystemMap>
  );
};
