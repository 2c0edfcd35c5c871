/*
 * Shows the service's durations as radio buttons and continues to the budget with the chosen one.
 * `chosen` starts empty, which keeps the main button disabled until the user picks a duration.
 * `useBudgetStep` then takes over, and its `isBusy` disables the button and puts an overlay on the
 * page while it works. `ServicesScreen` opens this page only for services that have durations.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import type { SalonParams } from '../params';
import { SalonPage } from '../SalonPage';
import { aboutService, trackTavoroSalonsEvent } from '../salonEvents';
import { SalonFooter } from './SalonFooter';
import { ServiceBadge } from './ServiceBadge';
import { useBudgetStep } from './useBudgetStep';
import { WorkingOverlay } from './WorkingOverlay';

/** Asks for the duration of a massage. */
export const DurationScreen = ({ route }: NativeStackScreenProps<SalonParams, 'salon-service-details'>) => {
  const { i18n, t } = useI18n('salon');
  const { service } = route.params;
  // In minutes; `undefined` until the user picks one, so no duration is preselected.
  const [chosen, setChosen] = useState<number>();
  // The same hook serves `ServicesScreen`, which calls `openBudget` with `null` as the duration.
  const { openBudget, isBusy } = useBudgetStep();
  // Sent without a duration, as none has been chosen yet, and sent again if the route gets another
  // service.
  useEffect(() => trackTavoroSalonsEvent('service_details_view', aboutService(service)), [service]);

  const next = () => {
    // The button is already disabled without a choice; this check also narrows `chosen` to a
    // number for the calls below.
    if (!chosen) return;
    trackTavoroSalonsEvent('service_details_duration_selected_button_clicked', aboutService(service, chosen));
    // Comes after the event, so the click is logged even if the step doesn't succeed.
    openBudget(service, chosen);
  };

  // The whole service is spread into the badge, which uses its icon and colour. The overlay comes
  // last among the children, so it is drawn above the content and the footer.
  return (
    <SalonPage name="salon_service_details" title={t('screens.select_duration')}>
      <ScrollView contentContainerStyle={styles.content}>
        <ServiceBadge {...service} />
        <Heading text={t(`services.${service.id}`)} weight="bold" textAlign="center" />
        <Text text={t(`services.${service.id}_description`)} variant="secondary" textAlign="center" />
        <Heading text={t('screens.select_duration')} size="lg" style={styles.question} />
        <View role="radiogroup" style={styles.choices}>
          {service.durations?.map((duration) => {
            // Drives both the look and `aria-checked`, so screen readers learn of the choice that
            // others see by colour and weight. Since one number is stored, choosing 90 after 60
            // also deselects 60.
            const isChosen = duration === chosen;
            return (
              <Pressable
                key={duration}
                role="radio"
                aria-checked={isChosen}
                style={[styles.choice, isChosen && styles.chosen]}
                onPress={() => setChosen(duration)}
              >
                <Text
                  text={t('labels.duration_minutes', { duration })}
                  size="lg"
                  weight={isChosen ? 'semibold' : 'regular'}
                  style={isChosen && styles.chosenText}
                />
              </Pressable>
            );
          })}
        </View>
      </ScrollView>
      <SalonFooter text={i18n.t('buttons.next')} disabled={!chosen || isBusy} onPress={next} />
      {isBusy && <WorkingOverlay />}
    </SalonPage>
  );
};

/**
 * `chosen` comes after `choice` in the style array and overrides only its two colours, so the
 * layout stays put when the choice changes.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, padding: 20 },
  question: { alignSelf: 'flex-start', marginTop: 16 },
  choices: { alignSelf: 'stretch', gap: 12 },
  choice: {
    alignItems: 'center',
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.borderDefault,
    backgroundColor: colors.fillLight,
  },
  chosen: { borderColor: '#5CB8FF', backgroundColor: '#E8F4FF' },
  chosenText: { color: '#007AFF' },
});
