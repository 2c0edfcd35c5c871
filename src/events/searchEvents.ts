import { useFocusEffect } from '@react-navigation/native';
import type { BrandGroupSchema } from '@/api/catalogue/schemas';
import { combineEmitters } from './emitter';
import { joinValues } from './itemFormats';
import { toAppsFlyer, toFacebook, toTikTokStandard } from './services';
import { useTrackOnce } from './useTrackOnce';

const logFacebookSearched = toFacebook((text: string) =>
  text ? ['Searched', { ContentType: 'product', SearchString: text, Success: 1 }] : undefined,
);

const trackTikTokSearch = toTikTokStandard((text: string) => (text ? ['Search', { query: text }] : undefined));

const trackSearch = combineEmitters(logFacebookSearched, trackTikTokSearch);

/** Sends a search event to Facebook and TikTok, also each time the user returns to the results. */
export const useTrackSearch = (text: string) => {
  useFocusEffect(() => trackSearch(text));
};

type Results = { text: string; results?: BrandGroupSchema[] };

const logAppsFlyerSearch = toAppsFlyer(({ text, results = [] }: Results) =>
  text && results.length > 0
    ? ['af_search', { af_search_string: text, af_content_list: joinValues(results.map(({ id }) => id)) }]
    : undefined,
);

export const useAppsFlyerSearch = (text: string, results?: BrandGroupSchema[]) =>
  useTrackOnce({ text, results }, logAppsFlyerSearch);
