import { StyleSheet, View } from 'react-native';
import { formatPhoneNational } from '@/api/users/formatPhoneNational';
import { COUNTRY } from '@/base/country';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useProviderContact } from '../contact/useProviderContact';
import type { AppointmentRecord } from './appointmentValues';

type Props = { itemId: string; record: AppointmentRecord };

/** A requested appointment can't be changed in the app: offers to contact the provider instead. */
export const ContactStrip = ({ itemId, record }: Props) => {
  const { i18n } = useI18n();
  const { contact, contactWindow } = useProviderContact();
  const { mobile, country_code } = record.account_info?.attributes ?? {};
  const subject = {
    slug: itemId,
    phoneNumber: formatPhoneNational(mobile, country_code || COUNTRY),
    reservationStatus: record.status,
  };
  return (
    <View style={styles.strip}>
      <Text text={i18n.t('texts.change_reservation_info')} size="sm" style={styles.text} />
      <Button variant="transparent" fullWidth={false} compactHorizontal onPress={() => contact(subject, record)}>
        <Text text={i18n.t('buttons.contact')} weight="medium" variant="brand" />
      </Button>
      {contactWindow}
    </View>
  );
};

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: colors.fillTertiary,
    ...softShadow(8),
  },
  text: { flex: 1 },
});
