import { reportError } from '@/platform/errorReports/reportError';
import type { PlaceSuggestion, QuizLocationAnswer } from '../answers';
import { googlePlacesApiClient } from './googlePlacesApiClient';

/** Where a place is. Not knowing it holds nobody up: clinics are then searched everywhere. */
export const locatePlace = async ({ description, placeId }: PlaceSuggestion): Promise<QuizLocationAnswer> => {
  const queries = { fields: 'geometry', place_id: placeId };
  const answer = await googlePlacesApiClient.get('/details/json', { queries }).catch(reportError);
  const { lat = null, lng = null } = answer?.result?.geometry?.location ?? {};
  return { address: description, lat, lng };
};
