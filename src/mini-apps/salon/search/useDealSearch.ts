import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';
import { formatFailure } from '@/api/client/formatFailure';
import { useI18n } from '@/base/texts/useI18n';
import { useVisit } from '@/elements/visit/VisitProvider';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { describeDeal, useSalonLog } from '../api/salonLog';
import { searchDeal } from '../api/salonSeeker';
import type { SalonParams } from '../params';
import { aboutService, trackTavoroSalonsEvent } from '../salonEvents';

/** Time for the breath that the page's title asks for. */
const SEARCH_DELAY_MS = 3600;

/** Searches once. The page with the deal replaces this one, so that Back doesn't lead to a search that is over. */
export const useDealSearch = ({ route, navigation }: NativeStackScreenProps<SalonParams, 'salon-searching'>) => {
  const { i18n, t } = useI18n('salon');
  const log = useSalonLog();
  const visit = useVisit();

  const find = async () => {
    const { service, duration, maxPrice, location, excludedIds } = route.params;
    const from = { latitude: location.latitude, longitude: location.longitude };
    const deal = await searchDeal({ service: service.id, duration, maxPrice, location: from, excludedIds });
    if (deal) {
      log('deal_found', {
        dealId: deal.id,
        salonId: deal.salonId,
        salonName: deal.name,
        serviceId: service.id,
        ...describeDeal(deal, { from, distance: deal.distance, duration, maxPrice }),
      });
    }
    return deal;
  };

  const search = useEffectEvent(async () => {
    const { service, duration, maxPrice } = route.params;
    const prices = { price: maxPrice, average_price_in_area: maxPrice };
    trackTavoroSalonsEvent('searching_view', { ...prices, ...aboutService(service, duration) });
    await new Promise((done) => setTimeout(done, SEARCH_DELAY_MS));
    visit.throwIfEnded();
    let failure: string | undefined;
    const deal = await find().catch((error) => {
      reportError(error);
      failure = formatFailure(error);
    });
    visit.runWhenInFront(() => {
      if (deal) return navigation.replace('salon-deal-found', { ...route.params, deal });
      const title = failure ? i18n.t('texts.error') : t('labels.no_deals_found');
      showAlert(title, failure ?? title, [{ text: i18n.t('buttons.ok'), onPress: () => navigation.goBack() }]);
    });
  });
  useEffect(() => {
    search().catch(reportError);
  }, []);
};
