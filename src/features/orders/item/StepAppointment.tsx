import { Pressable, StyleSheet, View } from 'react-native';
import type { ComplexJourneyStepSchema } from '@/api/orders/journeySchemas';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { AppointmentFacts } from './AppointmentFacts';
import { useIsForCalendar } from './appointmentDates';
import { CalendarButton } from './CalendarButton';
import type { ItemActions } from './itemActions';

const Row = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable role="button" style={styles.row} onPress={onPress}>
    <Text text={text} weight="medium" variant="weak" style={styles.text} />
    <Icon name="arrowStrokeRight" size={14} variant="weak" />
  </Pressable>
);

type Props = {
  stepId: string;
  appointment: NonNullable<ComplexJourneyStepSchema['attributes']['appointment']>;
  slug: string;
  name: string;
  actions: ItemActions;
};

/** The appointment for one step of a journey. */
export const StepAppointment = ({ stepId, appointment, slug, name, actions }: Props) => {
  const { i18n } = useI18n();
  const { status, reservation_status_description } = appointment;
  const isForCalendar = useIsForCalendar(appointment, status);
  const key = `calendar_${stepId}_${slug}`;
  return (
    <View style={styles.card}>
      <View style={styles.facts}>
        {status !== 'confirmed' && reservation_status_description && (
          <Text text={reservation_status_description} size="sm" variant="secondary" />
        )}
        <AppointmentFacts appointment={appointment} status={status}>
          {isForCalendar && (
            <CalendarButton key={key} name={name} appointment={appointment} storageKey={key} variant="light_flat" />
          )}
        </AppointmentFacts>
      </View>
      <Row text={i18n.t('buttons.view_reservation')} onPress={() => actions.viewReservation(stepId)} />
      <Row text={i18n.t('buttons.chat_width_agent')} onPress={() => actions.contact(status, appointment)} />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: 12, backgroundColor: colors.fillPrimary },
  facts: { gap: 8, padding: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderColor: colors.borderDefault,
  },
  text: { flex: 1 },
});
