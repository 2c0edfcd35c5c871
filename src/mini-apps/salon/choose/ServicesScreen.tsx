/*
 * Lists the services of one category and sends the user on by one of two routes. A service with
 * durations opens the duration page; others go straight to the budget step. That step runs while
 * this page is still visible, so `isBusy` covers it with an overlay meanwhile.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { type SalonService, servicesOf } from '../catalogue';
import type { SalonParams } from '../params';
import { SalonPage } from '../SalonPage';
import { aboutCategory, aboutService, trackTavoroSalonsEvent } from '../salonEvents';
import { useBudgetStep } from './useBudgetStep';
import { WorkingOverlay } from './WorkingOverlay';

type Props = NativeStackScreenProps<SalonParams, 'salon-service-selection'>;

export const ServicesScreen = ({ route, navigation }: Props) => {
  const { t } = useI18n('salon');
  const padding = useBottomPadding();
  const { category } = route.params;
  // Used only for services without durations; for the others `DurationScreen` calls the hook
  // itself.
  const { openBudget, isBusy } = useBudgetStep();
  // Depends on the category, so the view is logged again if the route's category changes.
  useEffect(() => trackTavoroSalonsEvent('service_selection_view', aboutCategory(category)), [category]);

  const press = (service: SalonService) => {
    trackTavoroSalonsEvent('service_selection_service_clicked', aboutService(service));
    // `foot_massage` has 60, 90 and 120 minutes, so its duration is asked for first. `gel_nails`
    // has none, and `null` tells the budget step that no duration applies.
    if (service.durations) navigation.navigate('salon-service-details', { service });
    else openBudget(service, null);
  };

  // The translated category name is inserted into the title. The rows keep the order of
  // `SALON_SERVICES`, and their emoji are hidden from screen readers because the name follows.
  return (
    <SalonPage
      name="salon_service_selection"
      title={t('screens.select_service', { category: t(`categories.${category}`) })}
    >
      <ScrollView contentContainerStyle={[styles.list, padding]}>
        {servicesOf(category).map((service) => (
          <Pressable key={service.id} role="button" style={styles.row} onPress={() => press(service)}>
            <Text text={service.icon} size="xxxl" aria-hidden />
            <View style={styles.texts}>
              <Text text={t(`services.${service.id}`)} weight="semibold" />
              <Text text={t(`services.${service.id}_description`)} size="sm" variant="secondary" />
            </View>
            <Icon name="arrowStrokeRight" size={12} />
          </Pressable>
        ))}
      </ScrollView>
      {isBusy && <WorkingOverlay />}
    </SalonPage>
  );
};

/**
 * `flex: 1` on the texts makes them fill the row, which keeps the arrow at the right edge and lets
 * long descriptions wrap.
 */
const styles = StyleSheet.create({
  list: { gap: 10, padding: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 12,
    backgroundColor: colors.fillLight,
  },
  texts: { flex: 1, gap: 2 },
});
