import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useGeolocation } from '@/api/session/geolocation';
import { country } from '@/base/country';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import { fetchPriceRange } from '../api/salonSeeker';
import type { SalonService } from '../catalogue';
import type { SalonParams } from '../params';

/** Used if the user's position is unknown. */
const BANGKOK = { ...country.city, name: 'Bangkok' };

/** Fetches the prices of a service nearby, and then opens the budget page. If that fails, the user stays on this page. */
export const useBudgetStep = () => {
  const navigation = useNavigation<NativeStackNavigationProp<SalonParams>>();
  const { data } = useGeolocation();
  const { run, isBusy } = useOneAtATime();
  const visit = useVisit();

  const openBudget = (service: SalonService, duration: number | null) =>
    run(async () => {
      const here = data?.location;
      const location = here?.latitude && here.longitude ? here : BANGKOK;
      const priceRange = await fetchPriceRange({ service: service.id, duration, location });
      visit.runWhenInFront(() =>
        navigation.navigate('salon-price-selection', { service, duration, location, priceRange }),
      );
    });

  return { openBudget, isBusy };
};
