import { useQuery } from '@tanstack/react-query';
import { useGeolocation } from '@/api/session/geolocation';
import { country } from '@/base/country';
import type { Lookup } from '@/base/texts/lookup';
import { useI18n } from '@/base/texts/useI18n';
import { reverseGeocode } from '@/device/position/reverseGeocode';
import { areaOf } from './areaOf';

/** The name of the city whose air is shown while the user's position is unknown. */
export const fallbackCity = (i18n: Lookup) => i18n.t(country.city.name);

/** The place whose air is shown: the phone's last known position, or else the country's capital. */
export const useAirPlace = () => {
  const { i18n, t } = useI18n('aqi');
  const { data: known, isFetched } = useGeolocation();
  const own = known?.location;
  const { latitude = 0, longitude = 0 } = own ?? {};
  const name = useQuery({
    queryKey: ['air_quality', 'place_name', own && areaOf(own)],
    queryFn: () => reverseGeocode(latitude, longitude),
    enabled: own !== undefined,
    staleTime: Infinity,
  });

  return {
    own,
    position: isFetched ? (own ?? country.city) : undefined,
    name: own ? name.data || t('here') : fallbackCity(i18n),
    isNamed: !own || name.isFetched,
    refreshName: async () => {
      if (own) await name.refetch();
    },
  };
};
