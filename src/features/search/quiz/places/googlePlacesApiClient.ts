import { createApiClient } from '@/api/client/createApiClient';
import { GEOCODING_URL, GOOGLE_MAPS_API_KEY } from '@/base/config';
import { googlePlacesPaths } from './paths';

/** Finds places by name. On the same host as the geocoding service. */
export const googlePlacesApiClient = createApiClient(`${GEOCODING_URL}/maps/api/place`, googlePlacesPaths, {
  queries: { key: GOOGLE_MAPS_API_KEY },
  timeLimit: 8000,
  loadDeclarations: __DEV__ ? async () => (await import('./endpoints')).googlePlacesApiEndpoints : undefined,
});
