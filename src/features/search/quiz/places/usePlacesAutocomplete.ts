import { useQuery } from '@tanstack/react-query';
import { COUNTRY } from '@/base/country';
import type { PlaceSuggestion } from '../answers';
import { googlePlacesApiClient } from './googlePlacesApiClient';

const search = async (input: string, signal: AbortSignal): Promise<PlaceSuggestion[]> => {
  const queries = { input, components: `country:${COUNTRY}` };
  const answer = await googlePlacesApiClient.get('/autocomplete/json', { queries, signal });
  const { status, error_message, predictions = [] } = answer;
  // A request that is refused, such as one over the daily quota, also has the HTTP status 200.
  if (status !== 'OK' && status !== 'ZERO_RESULTS') throw new Error(`places error ${status}, ${error_message}`);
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
