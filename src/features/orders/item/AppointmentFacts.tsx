import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrderItemReservationSchema } from '@/api/orders/appointmentSchemas';
import { Icon } from '@/elements/Icon';
import type { IconName } from '@/elements/iconNames';
import { Text } from '@/elements/Text';
import { appointmentDates } from './appointmentDates';

const Fact = ({ icon, children }: { icon: IconName; children: ReactNode }) => (
  <View style={styles.fact}>
    <View style={styles.icon}>
      <Icon name={icon} size={14} />
    </View>
    {children}
  </View>
);

type Props = {
  appointment: OrderItemReservationSchema;
  status: string | undefined;
  /** Drawn beside the dates. */
  children?: ReactNode;
};

/** The customer, the dates and the branch of an appointment. */
export const AppointmentFacts = ({ appointment, status, children }: Props) => {
  const { full_name, branch_name } = appointment;
  const dates = appointmentDates(appointment, status);
  return (
    <View style={styles.facts}>
      {full_name && (
        <Fact icon="person">
          <Text text={full_name} weight="medium" variant="weak" style={styles.text} />
        </Fact>
      )}
      {(dates.length > 0 || children) && (
        <Fact icon="calendarBlank">
          <View style={styles.text}>
            {dates.map(({ text, isDropped }) => (
              <Text
                key={text}
                text={text}
                weight="medium"
                variant={isDropped ? 'secondary' : 'weak'}
                // Screen readers don't say that it is struck through.
                aria-hidden={isDropped}
                style={isDropped && styles.dropped}
              />
            ))}
          </View>
          {children}
        </Fact>
      )}
      {branch_name && (
        <Fact icon="markerPin">
          <Text text={branch_name} weight="medium" variant="weak" numberOfLines={1} selectable style={styles.text} />
        </Fact>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  facts: { gap: 8 },
  fact: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  // As high as the first line of the text beside it.
  icon: { height: 20, justifyContent: 'center' },
  text: { flex: 1 },
  dropped: { textDecorationLine: 'line-through' },
});
