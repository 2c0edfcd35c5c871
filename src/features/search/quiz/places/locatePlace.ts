import { reportError } from '@/platform/errorReports/reportError';
import type { PlaceSuggestion, QuizLocationAnswer } from '../answers';
import { googlePlacesApiClient } from './googlePlacesApiClient';

/** Looks up the coordinates of a place. If that fails, the quiz goes on, and clinics are searched everywhere. */
export const locatePlace = async ({ description, placeId }: PlaceSuggestion): Promise<QuizLocationAnswer> => {
  const queries = { fields: 'geometry', place_id: placeId };
  const answer = await googlePlacesApiClient.get('/details/json', { queries }).catch(reportError);
  const { lat = null, lng = null } = answer?.result?.geometry?.location ?? {};
  return { address: description, lat, lng };
};
