import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { MapView } from '@/platform/map/MapView';
import { PermissionLocationModal } from '../permissions/PermissionLocationModal';
import { CurrentLocationMapMarker } from './CurrentLocationMapMarker';
import type { LatLng } from './region';
import { useCardsListMap } from './useCardsListMap';

type Props = {
  /** The pins. */
  children: ReactNode;
  initialLocation?: LatLng;
  /** Called with the visible part of the map when the user has moved it. */
  onChangeMapRegion?: (viewport: string) => void;
  selectedMapCoords?: LatLng;
  styleButton?: StyleProp<ViewStyle>;
};

/** A map of results, with a button that leads back to the user's position. */
export const CardsListMap = ({ children, styleButton, ...input }: Props) => {
  const { i18n } = useI18n();
  const { mapRef, permissionLocationRef, location, initRegion, onMapRegionChange, handlePressNearMe } =
    useCardsListMap(input);
  return (
    <>
      <View style={styles.map}>
        {initRegion && (
          <MapView ref={mapRef} initialRegion={initRegion} onRegionChangeComplete={onMapRegionChange}>
            {children}
            {location && <CurrentLocationMapMarker latitude={location.latitude} longitude={location.longitude} />}
          </MapView>
        )}
      </View>
      <Button
        text={i18n.t('buttons.near_me')}
        variant="light"
        textWeight="regular"
        fullWidth={false}
        before={<Icon name="location" size={15} variant="brand" />}
        style={[styles.button, styleButton]}
        onPress={handlePressNearMe}
      />
      <PermissionLocationModal ref={permissionLocationRef} />
    </>
  );
};

const styles = StyleSheet.create({
  map: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  button: { position: 'absolute', right: 19, bottom: 0, marginBottom: 10, zIndex: 1 },
});
