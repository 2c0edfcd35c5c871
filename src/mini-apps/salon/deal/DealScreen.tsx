import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { numberFormatter } from '@/base/numberFormatter';
import { useI18n } from '@/base/texts/useI18n';
import { nextHour, useNow } from '@/base/time/useNow';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { describeDeal, useSalonLog } from '../api/salonLog';
import { SalonFooter } from '../choose/SalonFooter';
import { formatDistance, metresBetween, minutesFor } from '../distances';
import type { SalonParams } from '../params';
import { SalonPage } from '../SalonPage';
import { aboutDeal, trackTavoroSalonsEvent } from '../salonEvents';
import { DealComingSoonModal } from './DealComingSoonModal';
import { DealHoursModal } from './DealHoursModal';
import { DealMapModal } from './DealMapModal';
import { DealPrices } from './DealPrices';
import { hoursToday } from './openingHours';
import { Pill } from './Pill';

const formatRating = numberFormatter((rating) => (Math.round(rating * 10) / 10).toFixed(1));

type Sheet = 'place' | 'hours' | 'soon';

export const DealScreen = ({ route, navigation }: NativeStackScreenProps<SalonParams, 'salon-deal-found'>) => {
  const { i18n, t } = useI18n('salon');
  const { deal, service, duration, maxPrice, location, excludedIds } = route.params;
  const [sheet, setSheet] = useState<Sheet>();
  const log = useSalonLog();
  const now = useNow(nextHour);
  const [foundAt] = useState(now);
  const name = t(`services.${service.id}`);
  const metres = deal.coordinates && metresBetween(location, deal.coordinates);

  const trackStep = (step: string) => trackTavoroSalonsEvent(`deal_found_${step}`, aboutDeal(route.params));
  useEffect(() => trackStep('view'), []);
  const openFrom = (step: string, next?: Sheet) => () => {
    trackStep(`${step}_clicked`);
    setSheet(next);
  };
  const close = () => setSheet(undefined);

  const checkOut = () => {
    // Another window is already opening.
    if (sheet) return;
    trackStep('checkout_button_clicked');
    log('checkout_attempted', {
      salonName: deal.name,
      serviceName: name,
      serviceId: service.id,
      categoryName: service.category,
      ...describeDeal(deal, { from: location, distance: metres && metres / 1000, duration }),
    });
    setSheet('soon');
  };
  const findAnother = () => {
    trackStep('find_another_button_clicked');
    const { salonId } = deal;
    const shown = salonId && !excludedIds.includes(salonId) ? [...excludedIds, salonId] : excludedIds;
    navigation.navigate('salon-searching', { service, duration, maxPrice, location, excludedIds: shown });
  };

  return (
    <SalonPage
      name="salon_deal_found"
      about={{ service_id: service.id, service_name: name }}
      title={t('screens.deal_found')}
      onPressBack={() => navigation.popTo('salon-seekers')}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <Heading text={name} size="xxl" weight="bold" textAlign="center" />
        {duration && <Text text={t('labels.duration_minutes', { duration })} textAlign="center" />}
        <Text text={deal.name} size="lg" weight="medium" textAlign="center" />
        <View style={styles.pills}>
          <View style={styles.row}>
            {deal.purchaseCount !== undefined && (
              <Pill icon="👍🏻" text={t('deal_found.people_bought', { count: deal.purchaseCount })} />
            )}
            <Pill
              icon="🌟"
              text={t('deal_found.stars_rating', { rating: formatRating(deal.rating) })}
              onPress={() => trackStep('ratings_reviews_pill_clicked')}
            />
          </View>
          {metres !== undefined && (
            <View style={styles.row}>
              <Pill
                icon="👟"
                text={t('deal_found.min_walk', { minutes: minutesFor(metres, 'walk') })}
                onPress={openFrom('walking_time_pill', 'place')}
              />
              <Pill
                icon="🛵"
                text={t('deal_found.min_bike', { minutes: minutesFor(metres, 'bike') })}
                onPress={openFrom('biking_time_pill', 'place')}
              />
              <Pill icon="📍" text={formatDistance(metres, i18n)} onPress={openFrom('map_distance_pill', 'place')} />
            </View>
          )}
          <View style={styles.row}>
            <Pill
              icon="⏰"
              text={hoursToday(deal, now, foundAt, i18n)}
              onPress={openFrom('opening_hours_pill', 'hours')}
            />
          </View>
        </View>
        <DealPrices deal={deal} />
      </ScrollView>
      <SalonFooter text={t('deal_found.checkout_walk_in')} onPress={checkOut}>
        <Button text={t('deal_found.find_another_one')} variant="secondary" onPress={findAnother} />
      </SalonFooter>
      {deal.coordinates && (
        <DealMapModal
          visible={sheet === 'place'}
          deal={deal}
          coordinates={deal.coordinates}
          serviceName={name}
          trackStep={trackStep}
          onClose={close}
        />
      )}
      <DealHoursModal visible={sheet === 'hours'} deal={deal} onClose={close} />
      <DealComingSoonModal visible={sheet === 'soon'} trackStep={trackStep} onClose={close} />
    </SalonPage>
  );
};

const styles = StyleSheet.create({
  content: { gap: 10, padding: 16 },
  pills: { gap: 8, marginVertical: 12 },
  row: { flexDirection: 'row', gap: 8 },
});
