import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useGeolocation } from '@/api/session/geolocation';
import { FALLBACK_LOCATION } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { readPriceRange } from '../api/salonSeeker';
import type { SalonParams } from '../params';

/** Asks what a service costs nearby, and goes on to the budget. */
export const useBudgetStep = () => {
  const { i18n } = useI18n();
  const navigation = useNavigation<NativeStackNavigationProp<SalonParams>>();
  const { data } = useGeolocation();
  const { run, isBusy } = useOneAtATime();

  const goOn = (serviceId: string, duration: number | null) =>
    run(async () => {
      const location = data?.location ?? FALLBACK_LOCATION;
      try {
        const priceRange = await readPriceRange({ service: serviceId, duration, location });
        if (navigation.isFocused()) {
          navigation.navigate('salon-price-selection', { serviceId, duration, location, priceRange });
        }
      } catch (error) {
        reportError(error);
        showAlert(i18n.t('texts.oops'), i18n.t('texts.something_went_wrong'));
      }
    });

  return { goOn, isBusy };
};
