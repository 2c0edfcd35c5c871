import type { ServicePaths } from '@/api/declaration';

export const googlePlacesPaths = {
  getPlacesAutocomplete: ['get', '/autocomplete/json'],
  getPlaceDetails: ['get', '/details/json'],
} as const satisfies ServicePaths;
