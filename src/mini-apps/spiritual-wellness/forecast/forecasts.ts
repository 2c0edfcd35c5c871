import { useQuery } from '@tanstack/react-query';
import { isSameDay } from 'date-fns/isSameDay';
import { queryClient } from '@/api/queryClient';
import { COUNTRY } from '@/base/country';
import type { Language } from '@/base/texts/languages';
import { requireSuccess } from '@/mini-app-shared/requireSuccess';
import { ExpectedError, reportError } from '@/platform/errorReports/reportError';
import { fastRecord } from '@/platform/storage/fastRecord';
import { getApiLanguage } from '../api/getApiLanguage';
import { type Forecasts, type ForecastType, spiritualWellnessApiClient } from '../api/spiritualWellnessApiClient';

/** Stored on the phone, to be read offline. */
const kept = {
  daily: fastRecord<Forecasts | null>('spiritual_wellness_daily_forecasts', null),
  monthly: fastRecord<Forecasts | null>('spiritual_wellness_monthly_forecasts', null),
};

const path = ({ th: '/getForecasts', id: '/indoSpiritualWellnessGetForecasts' } as const)[COUNTRY];

/** Leaves out signs without a text. */
const fetchForecasts = async (queries: {
  type: ForecastType;
  language: Uppercase<Language>;
  sign?: string;
}): Promise<Forecasts> => {
  const answer = await requireSuccess(spiritualWellnessApiClient.get(path, { queries }));
  if (!answer?.forecasts) throw new ExpectedError('The forecasts are not there');
  return Object.fromEntries(Object.entries(answer.forecasts).filter(([, one]) => one?.forecast));
};

const forecastsQuery = (type: ForecastType, language: Uppercase<Language>) => {
  const queryKey = ['spiritual_wellness_forecasts', type, language];
  return {
    queryKey,
    queryFn: async () => {
      const fresh = await fetchForecasts({ type, language });
      const forecasts = { ...queryClient.getQueryData<Forecasts>(queryKey), ...fresh };
      kept[type].write(forecasts);
      return forecasts;
    },
    initialData: () => kept[type].read() ?? undefined,
    initialDataUpdatedAt: 0,
    retry: false,
  };
};

/** Fetches the forecasts of all signs again. The old ones are shown until then. */
export const refetchForecasts = (type: ForecastType, language = getApiLanguage()) => {
  queryClient.fetchQuery({ ...forecastsQuery(type, language), staleTime: 0 }).catch(reportError);
};

export const hasForecasts = (type: ForecastType) =>
  Boolean(queryClient.getQueryData(forecastsQuery(type, getApiLanguage()).queryKey) ?? kept[type].read());

/**
 * One sign's forecast. Each opening fetches this sign first, as that is quick, and then all of them. A text from an earlier day
 * is only shown if there is no new one.
 */
export const useSignForecast = (type: ForecastType, sign: string, today: Date, locale: Language) => {
  const language = getApiLanguage(locale);
  const all = forecastsQuery(type, language);
  const { data, dataUpdatedAt } = useQuery({ ...all, enabled: false });

  const { isFetching, refetch } = useQuery({
    queryKey: ['spiritual_wellness_sign_forecast', type, sign, language, today.getTime()],
    queryFn: async () => {
      const fresh = await fetchForecasts({ type, sign, language });
      if (!fresh[sign]) return false;
      const updatedAt = queryClient.getQueryState(all.queryKey)?.dataUpdatedAt;
      queryClient.setQueryData<Forecasts>(all.queryKey, (known) => ({ ...known, ...fresh }), { updatedAt });
      refetchForecasts(type, language);
      return true;
    },
    gcTime: 0,
    retry: false,
  });

  const text = data?.[sign]?.forecast ?? '';
  return {
    text,
    isLoading: isFetching && !(text && isSameDay(dataUpdatedAt, today)),
    askAgain: () => refetch({ cancelRefetch: false }),
  };
};
