import { StyleSheet } from 'react-native';
import type { OrderItemResponse } from '@/api/orders/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Text } from '@/elements/Text';
import { AppointmentFacts } from './AppointmentFacts';
import { useIsForCalendar } from './appointmentDates';
import { CalendarButton } from './CalendarButton';
import { ItemCard } from './ItemCard';
import type { ItemActions } from './itemActions';

type Props = { item: OrderItemResponse['data']['attributes']; actions: ItemActions };

/** The status of an item's appointment, and what the user can do next. */
export const AppointmentCard = ({ item, actions }: Props) => {
  const { i18n } = useI18n();
  const { slug, name, reservation_status: status } = item;
  const reservation = item.reservation ?? {};
  const isForCalendar = useIsForCalendar(reservation, status);

  const renderActions = (text: 'buttons.follow_up_with_admins' | 'buttons.chat_width_agent') => (
    <>
      <Button
        text={i18n.t('buttons.view_reservation')}
        size="lg"
        textSize="lg"
        variant="secondary"
        onPress={() => actions.viewReservation()}
      />
      <Button size="lg" variant="transparent" style={styles.plain} onPress={() => actions.contact(status, reservation)}>
        <Text text={i18n.t(text)} weight="medium" variant="brand" />
      </Button>
    </>
  );

  switch (status) {
    case 'not_exists':
      return (
        <ItemCard title={i18n.t('texts.make_appointment')}>
          <Text text={i18n.t('texts.make_appointment_description')} variant="weak" />
          <Button
            text={i18n.t('buttons.reserve')}
            size="lg"
            textSize="lg"
            textWeight="semibold"
            onPress={() => actions.reserve()}
          />
        </ItemCard>
      );
    case 'pending':
      return (
        <ItemCard title={i18n.t('texts.make_appointment_pending')}>
          <AppointmentFacts appointment={reservation} status={status} />
          {renderActions('buttons.follow_up_with_admins')}
        </ItemCard>
      );
    case 'confirmed':
      return (
        <ItemCard title={i18n.t('texts.make_appointment_done')}>
          <AppointmentFacts appointment={reservation} status={status}>
            {isForCalendar && (
              <CalendarButton
                key={slug}
                name={name}
                appointment={reservation}
                storageKey={`calendar_item_${slug}`}
                variant="light_gray"
              />
            )}
          </AppointmentFacts>
          {renderActions('buttons.chat_width_agent')}
        </ItemCard>
      );
    case 'expired':
      return <ExpiredCard onPress={() => actions.contact('expired')} />;
    case 'cancelled':
      return <CancelledCard />;
    default:
      return null;
  }
};

export const ExpiredCard = ({ onPress }: { onPress: () => void }) => {
  const { i18n } = useI18n();
  return (
    <ItemCard title={i18n.t('texts.expired_appointment')}>
      <Text text={i18n.t('texts.expired_appointment_description')} size="xs" />
      <Button
        text={i18n.t('buttons.chat_with_qx_agent')}
        size="lg"
        textSize="lg"
        textWeight="semibold"
        variant="light"
        onPress={onPress}
      />
    </ItemCard>
  );
};

export const CancelledCard = () => {
  const { i18n } = useI18n();
  return (
    <ItemCard title={i18n.t('texts.cancelled_appointment')}>
      <Text text={i18n.t('texts.cancelled_appointment_description')} size="xs" />
    </ItemCard>
  );
};

const styles = StyleSheet.create({ plain: { marginTop: -6 } });
