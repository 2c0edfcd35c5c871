import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { setGeolocationState, useGeolocation } from '@/api/session/geolocation';
import type { MapViewRef, Region } from '@/platform/map/types';
import { checkPermission } from '@/platform/permissions/permissions';
import type { PermissionSwitchRef } from '../permissions/PermissionSwitch';
import { getGeolocation } from '../position/geolocation';
import { type LatLng, regionAround, viewportOf } from './region';

/** New results are loaded once the user hasn't touched the map for this long. */
const SEARCH_DELAY_MS = 750;

/** In degrees: how far a chosen pin is above the middle of the map. Cards cover the lower half of a small phone. */
const ABOVE_CARDS = 0.0016;

type Input = {
  initialLocation?: LatLng;
  onChangeMapRegion?: (viewport: string) => void;
  /** The map moves there whenever this is a new object. */
  selectedMapCoords?: LatLng;
};

export const useCardsListMap = ({ initialLocation, onChangeMapRegion, selectedMapCoords }: Input) => {
  const mapRef = useRef<MapViewRef>(null);
  const permissionLocationRef = useRef<PermissionSwitchRef>(null);
  const { data: position, isFetched } = useGeolocation();
  const location = position?.location?.latitude && position.location.longitude ? position.location : undefined;
  const [initRegion, setInitRegion] = useState<Region>();
  /** The app has moved the map itself: the next change of its region must not start a search. */
  const isOwnMove = useRef(false);
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);

  const report = useEffectEvent((region: Region) => onChangeMapRegion?.(viewportOf(region)));
  const start = useEffectEvent(() => {
    const region = regionAround(
      initialLocation?.lat || location?.latitude,
      initialLocation?.lng || location?.longitude,
    );
    setInitRegion(region);
    report(region);
  });

  useEffect(() => {
    if (isFetched) start();
  }, [isFetched]);

  useEffect(() => () => clearTimeout(waiting.current), []);

  const moveTo = (region: Region, duration?: number) => {
    isOwnMove.current = true;
    mapRef.current?.animateToRegion(region, duration);
  };

  const fly = useEffectEvent(({ lat, lng }: LatLng) =>
    moveTo({ latitude: lat - ABOVE_CARDS, longitude: lng, latitudeDelta: 0.01, longitudeDelta: 0.01 }, 1000),
  );
  useEffect(() => {
    if (selectedMapCoords) fly(selectedMapCoords);
  }, [selectedMapCoords]);

  const onMapRegionChange = (region: Region, isGesture: boolean) => {
    clearTimeout(waiting.current);
    waiting.current = setTimeout(() => {
      if (isGesture && !isOwnMove.current) report(region);
      isOwnMove.current = false;
    }, SEARCH_DELAY_MS);
  };

  const handlePressNearMe = async () => {
    const status = await checkPermission('location');
    if (status !== 'granted' && status !== 'blocked') return permissionLocationRef.current?.open();
    if (location) return moveTo(regionAround(location.latitude, location.longitude));
    const found = await getGeolocation();
    if (!found) return;
    moveTo(regionAround(found.latitude, found.longitude));
    setGeolocationState({ location: found });
  };

  return { handlePressNearMe, initRegion, location, mapRef, onMapRegionChange, permissionLocationRef };
};
