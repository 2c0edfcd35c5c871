import { Pressable, StyleSheet, View } from 'react-native';
import { apiClient } from '@/api/client/apiClient';
import type {
  OrderItemReservationContactMethodsSchema,
  OrderItemReservationOpeningHoursSchema,
} from '@/api/orders/appointmentSchemas';
import { useI18n } from '@/base/texts/useI18n';
import { openOutside } from '@/contact/openOutside';
import { Icon } from '@/elements/Icon';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { TouchRoom } from '@/elements/TouchRoom';
import { colors } from '@/elements/theme';
import { useToast } from '@/elements/toast/useToast';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { eachOpening } from '@/elements/visit/eachOpening';
import { useVisit } from '@/elements/visit/Place';
import { Modal } from '@/elements/windows/Modal';
import { type Matter, writeToProvider } from './contactLinks';
import { phoneIn } from './phoneIn';

const Row = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable role="link" style={styles.row} onPress={onPress}>
    <Text text={text} weight="medium" style={styles.text} />
    <Icon name="arrowRight" size={15} />
  </Pressable>
);

const PhoneRow = ({ text }: { text: string }) => {
  const { i18n } = useI18n();
  const phone = phoneIn(text);
  return (
    <Row
      text={i18n.t('texts.call_number', { number: phone?.national ?? text })}
      onPress={() => phone && openOutside(`tel:${phone.dial}`)}
    />
  );
};

/** A provider gives one contact of its own: a web address, a phone number or a messenger account. */
const PartnerRow = ({ contact, matter }: { contact: string; matter: Matter }) => {
  const { i18n } = useI18n();
  const [address] = /https?:\/\/\S+/i.exec(contact) ?? [];
  const phone = address ? undefined : phoneIn(contact);
  if (phone) {
    return (
      <Row
        text={i18n.t('texts.call_number', { number: phone.international })}
        onPress={() => openOutside(`tel:${phone.dial}`)}
      />
    );
  }
  return (
    <Row
      text={i18n.t('texts.contact_on_line')}
      onPress={() => (address ? openOutside(address) : writeToProvider(contact, matter))}
    />
  );
};

type Props = {
  visible: boolean;
  matter: Matter;
  contact_methods?: OrderItemReservationContactMethodsSchema;
  opening_hours?: OrderItemReservationOpeningHoursSchema;
  onClose: () => void;
};

const Contact = ({ visible, matter, contact_methods: methods, opening_hours: openingHours, onClose }: Props) => {
  const { i18n } = useI18n();
  const toast = useToast();
  const visit = useVisit();
  const { run, isBusy } = useOneAtATime();

  /** When it fails the dialog stays, to try again. */
  const complain = () =>
    run(async () => {
      const params = { id: matter.slug };
      await apiClient.post('/api/v3/order_items/:id/appointment/feedback', undefined, { params });
      visit.close(() => {
        toast.hideAll();
        toast.show(i18n.t('texts.thanks_for_feedback'));
      });
    });

  return (
    <Modal visible={visible} title={i18n.t('texts.contact_service_provider')} onRequestClose={onClose}>
      <ScrollView contentContainerStyle={styles.list}>
        {openingHours?.map((line) => (
          <Text key={line} text={line} variant="secondary" numberOfLines={1} />
        ))}
        {methods?.partner_line ? (
          <PartnerRow contact={methods.partner_line} matter={matter} />
        ) : (
          methods?.tavoro_line && (
            <Row
              text={i18n.t('texts.contact_on_line')}
              onPress={() => writeToProvider(methods.tavoro_line ?? '', matter)}
            />
          )
        )}
        {methods?.phones?.map((phone) => (
          <PhoneRow key={phone} text={phone} />
        ))}
        <View style={styles.feedback}>
          <Text text={i18n.t('texts.unable_to_contact')} size="sm" variant="secondary" />
          <Pressable role="button" disabled={isBusy} style={isBusy && styles.busy} onPress={complain}>
            <TouchRoom />
            <Text text={i18n.t('texts.inaccurate_feedback')} size="sm" variant="brand" />
          </Pressable>
        </View>
      </ScrollView>
    </Modal>
  );
};

/** The ways to reach a branch. */
export const OrderItemContactModal = eachOpening(Contact);

const styles = StyleSheet.create({
  list: { gap: 10, padding: 16, paddingBottom: 40 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 14,
    borderRadius: 10,
    backgroundColor: colors.fillPrimary,
  },
  text: { flex: 1 },
  feedback: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6, paddingTop: 8 },
  busy: { opacity: 0.4 },
});
