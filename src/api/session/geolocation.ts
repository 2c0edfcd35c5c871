import { useQuery } from '@tanstack/react-query';
import type { Position } from '@/platform/position/types';
import { createStore } from '../createStore';
import { trackPositionTags } from './trackPositionTags';

/** The phone's last known position. Missing without the user's permission. */
type GeolocationState = { location?: Position };

const store = createStore<GeolocationState>({ key: 'geolocation', empty: {} });

export const useGeolocation = () => useQuery(store.query);
export const getGeolocationState = store.get;

export const setGeolocationState = (part: Partial<GeolocationState>) => {
  const state = store.set(part);
  if (state.location) trackPositionTags(state.location);
  return state;
};

/** The position in the marketplace's format, "latitude,longitude". */
const positionText = ({ location }: GeolocationState = {}) => location && `${location.latitude},${location.longitude}`;

export const getUserLocation = () => positionText(store.get());

export const useUserLocation = () => {
  const { data, isFetched } = useGeolocation();
  return { userLocation: positionText(data), isFetched };
};
