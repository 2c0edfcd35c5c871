import { Pressable, StyleSheet, View } from 'react-native';
import { apiClient } from '@/api/client/apiClient';
import type {
  OrderItemReservationContactMethodsSchema,
  OrderItemReservationOpeningHoursSchema,
} from '@/api/orders/appointmentSchemas';
import { useI18n } from '@/base/texts/useI18n';
import { openExternalLink } from '@/contact/openExternalLink';
import { HitSlop } from '@/elements/HitSlop';
import { Icon } from '@/elements/Icon';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useToast } from '@/elements/toast/useToast';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { Modal } from '@/elements/windows/Modal';
import { type ContactSubject, openProviderChat } from './contactLinks';
import { parseContactPhone } from './parseContactPhone';

const Row = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable role="link" style={styles.row} onPress={onPress}>
    <Text text={text} weight="medium" style={styles.text} />
    <Icon name="arrowRight" size={15} />
  </Pressable>
);

const PhoneRow = ({ text }: { text: string }) => {
  const { i18n } = useI18n();
  const phone = parseContactPhone(text);
  return (
    <Row
      text={i18n.t('texts.call_number', { number: phone?.national ?? text })}
      onPress={() => phone && openExternalLink(`tel:${phone.dial}`)}
    />
  );
};

/** A provider's own contact: a URL, a phone number or a messenger account. */
const PartnerRow = ({ contact, subject }: { contact: string; subject: ContactSubject }) => {
  const { i18n } = useI18n();
  const [address] = /https?:\/\/\S+/i.exec(contact) ?? [];
  const phone = address ? undefined : parseContactPhone(contact);
  if (phone) {
    return (
      <Row
        text={i18n.t('texts.call_number', { number: phone.international })}
        onPress={() => openExternalLink(`tel:${phone.dial}`)}
      />
    );
  }
  return (
    <Row
      text={i18n.t('texts.contact_on_line')}
      onPress={() => (address ? openExternalLink(address) : openProviderChat(contact, subject))}
    />
  );
};

type Props = {
  visible: boolean;
  subject: ContactSubject;
  contact_methods?: OrderItemReservationContactMethodsSchema;
  opening_hours?: OrderItemReservationOpeningHoursSchema;
  onClose: () => void;
};

const Contact = ({ visible, subject, contact_methods: methods, opening_hours: openingHours, onClose }: Props) => {
  const { i18n } = useI18n();
  const toast = useToast();
  const visit = useVisit();
  const { run, isBusy } = useOneAtATime();

  /** Reports that the contact details are wrong. After a failure the dialog stays open for another try. */
  const reportWrongContact = () =>
    run(async () => {
      const params = { id: subject.slug };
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
          <PartnerRow contact={methods.partner_line} subject={subject} />
        ) : (
          methods?.tavoro_line && (
            <Row
              text={i18n.t('texts.contact_on_line')}
              onPress={() => openProviderChat(methods.tavoro_line ?? '', subject)}
            />
          )
        )}
        {methods?.phones?.map((phone) => (
          <PhoneRow key={phone} text={phone} />
        ))}
        <View style={styles.feedback}>
          <Text text={i18n.t('texts.unable_to_contact')} size="sm" variant="secondary" />
          <Pressable role="button" disabled={isBusy} style={isBusy && styles.busy} onPress={reportWrongContact}>
            <HitSlop />
            <Text text={i18n.t('texts.inaccurate_feedback')} size="sm" variant="brand" />
          </Pressable>
        </View>
      </ScrollView>
    </Modal>
  );
};

/** The window with a branch's contact details. */
export const OrderItemContactModal = withWindowVisit(Contact);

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
