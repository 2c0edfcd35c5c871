/*
 * Lets the user set the highest price for the chosen service, then opens the search with it. The
 * service, duration, location and price range arrive as route params, so nothing is loaded here.
 * `budget` is the only state: the slider changes it, the large number shows it, and the button
 * passes it on as `maxPrice`.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { formatNumber } from '@/catalogue/createNumberFormatter';
import { Heading } from '@/elements/Heading';
import { ScrollView } from '@/elements/ScrollView';
import { RangeSlider } from '@/elements/slider/RangeSlider';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { formatPrice } from '../formatPrice';
import type { SalonParams } from '../params';
import { SalonPage } from '../SalonPage';
import { aboutService, trackTavoroSalonsEvent } from '../salonEvents';
import { SalonFooter } from './SalonFooter';
import { ServiceBadge } from './ServiceBadge';

/**
 * The slider's step, in the same currency as the prices.
 */
const STEP = 50;

/** The slider's start if the average price is unknown. */
const DEFAULT_BUDGET = 1000;

export const BudgetScreen = ({ route, navigation }: NativeStackScreenProps<SalonParams, 'salon-price-selection'>) => {
  const { t } = useI18n('salon');
  const { service, duration, location, priceRange } = route.params;
  const { min, max, average } = priceRange;
  // Starts at the average price if it is known. Otherwise the default is kept within the range:
  // 1000 becomes 1200 for a range of 1200 to 3000, and 800 for a range of 300 to 800. Only the
  // first render uses this value, so later renders keep the user's choice.
  const [budget, setBudget] = useState(average ?? Math.min(Math.max(DEFAULT_BUDGET, min), max));
  // The empty list keeps the view event from being sent again each time the slider moves.
  useEffect(() => trackTavoroSalonsEvent('price_selection_view', aboutService(service, duration)), []);

  // Reads `budget` from the current render, so the event and the search get the same price.
  const search = () => {
    trackTavoroSalonsEvent('price_selection_button_clicked', {
      price: budget,
      average_price_in_area: average ?? null,
      ...aboutService(service, duration),
    });
    // `excludedIds` starts empty because no salon has been shown yet for this search. `duration`
    // may be `null` and is passed on as it is.
    navigation.navigate('salon-searching', { service, duration, location, maxPrice: budget, excludedIds: [] });
  };

  // The duration line is left out for services without one, and the average box if the average is
  // unknown. The texts under the slider show its two limits.
  return (
    <SalonPage name="salon_price_selection" title={t('screens.set_budget')}>
      <ScrollView contentContainerStyle={styles.content}>
        <ServiceBadge icon={service.icon} />
        <Heading text={t(`services.${service.id}`)} weight="bold" textAlign="center" />
        {duration && <Text text={t('labels.duration_minutes', { duration })} weight="medium" />}
        <Text text={t(`services.${service.id}_description`)} variant="secondary" textAlign="center" />
        <Text size="2xxl" weight="bold" textAlign="center">
          {`${formatNumber(budget)} ${t('labels.currency')}`}
        </Text>
        <View style={styles.slider}>
          <RangeSlider
            min={min}
            max={max}
            low={budget}
            step={STEP}
            names={[t('screens.set_budget')]}
            format={formatPrice}
            onChange={setBudget}
          />
          <View style={styles.ends}>
            <Text text={formatPrice(min)} size="sm" variant="secondary" />
            <Text text={formatPrice(max)} size="sm" variant="secondary" />
          </View>
        </View>
        {average !== undefined && (
          <View style={styles.average}>
            <Text text={`${t('labels.median_price_in_area')} ${formatPrice(average)}`} textAlign="center" />
          </View>
        )}
      </ScrollView>
      <SalonFooter text={t('find_deals')} onPress={search} />
    </SalonPage>
  );
};

/**
 * `alignSelf: 'stretch'` gives the slider and the average box the full width, which the centred
 * content would otherwise not do.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, padding: 20 },
  slider: { alignSelf: 'stretch', gap: 16, marginTop: 8 },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  average: { alignSelf: 'stretch', padding: 14, borderRadius: 12, backgroundColor: colors.fillNeutral },
});
