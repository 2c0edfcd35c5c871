/*
 * Declares the requests and answers for the home, a member's recommendations, the deals tab and
 * the interstitials. The two feeds are paged: a request names its `page`, and `meta.next_page` of
 * the answer gives the following one.
 */
import { z } from 'zod';
import { ApiErrorBody } from '../ApiErrorBody';
import type { EndpointDeclarations } from '../paths';
import { ProfileRecommendationsResponse } from './feedSchemas';
import { DiscoverResponse, HomeResponse } from './schemas';
import { SplashScreenResponseSchema } from './splashSchemas';

/**
 * Optional because the home is also requested without a location, as `useHome` does.
 */
const user_location = z.string().optional();
const page = z.number().optional();

export const homeEndpoints = {
  getHome: { queries: { user_location, page }, response: HomeResponse, errors: ApiErrorBody },
  getProfileRecommendations: {
    params: { id: z.number() },
    queries: { user_location, page },
    response: ProfileRecommendationsResponse,
    errors: ApiErrorBody,
  },
  getDiscover: { queries: { user_location }, response: DiscoverResponse, errors: ApiErrorBody },
  getSplashScreen: {
    description: "One screen's interstitials. The app takes them from the home page's response.",
    params: { section_id: z.string() },
    queries: { type: z.string().optional() },
    response: SplashScreenResponseSchema,
    errors: ApiErrorBody,
  },
} satisfies EndpointDeclarations;
