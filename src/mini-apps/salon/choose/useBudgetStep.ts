import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useGeolocation } from '@/api/session/geolocation';
import { country } from '@/base/country';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import { fetchPriceRange } from '../api/salonSeeker';
import type { SalonService } from '../catalogue';
import type { SalonParams } from '../params';

/** Around here people search who don't say where they are. */
const BANGKOK = { ...country.city, name: 'Bangkok' };

/** Asks what a service costs nearby, and goes on to the budget. Without an answer the page stays as it is. */
export const useBudgetStep = () => {
  const navigation = useNavigation<NativeStackNavigationProp<SalonParams>>();
  const { data } = useGeolocation();
  const { run, isBusy } = useOneAtATime();
  const visit = useVisit();

  const goOn = (service: SalonService, duration: number | null) =>
    run(async () => {
      const here = data?.location;
      const location = here?.latitude && here.longitude ? here : BANGKOK;
      const priceRange = await fetchPriceRange({ service: service.id, duration, location });
      visit.runWhenInFront(() =>
        navigation.navigate('salon-price-selection', { service, duration, location, priceRange }),
      );
    });

  return { goOn, isBusy };
};
