import { useQuery } from '@tanstack/react-query';
import { COUNTRY } from '@/base/country';
import type { PlaceSuggestion } from '../answers';
import { googlePlacesApiClient } from './googlePlacesApiClient';

const search = async (input: string, signal: AbortSignal): Promise<PlaceSuggestion[]> => {
  const queries = { input, components: `country:${COUNTRY}` };
  const { predictions = [] } = await googlePlacesApiClient.get('/autocomplete/json', { queries, signal });
  return predictions.map(({ description, place_id }) => ({ description, placeId: place_id }));
};

/** Places in the app's country that match the text. */
export const usePlacesAutocomplete = (input: string, isWanted: boolean) =>
  useQuery({
    queryKey: ['geocoding_places', input],
    queryFn: ({ signal }) => search(input, signal),
    enabled: isWanted && input !== '',
    gcTime: 0,
  });
