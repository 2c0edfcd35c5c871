import { useQuery } from '@tanstack/react-query';
import { COUNTRY } from '@/base/country';
import type { PlaceSuggestion } from '../answers';
import { placesClient } from './placesClient';

const search = async (input: string, signal: AbortSignal): Promise<PlaceSuggestion[]> => {
  const queries = { input, components: `country:${COUNTRY}` };
  const { predictions = [] } = await placesClient.get('/autocomplete/json', { queries, signal });
  return predictions.map(({ description, place_id }) => ({ description, placeId: place_id }));
};

/** The places of this country that a text may mean. */
export const usePlaces = (input: string, isWanted: boolean) =>
  useQuery({
    queryKey: ['geocoding_places', input],
    queryFn: ({ signal }) => search(input, signal),
    enabled: isWanted && input !== '',
    gcTime: 0,
  });
