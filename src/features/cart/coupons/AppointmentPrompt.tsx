import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '@/api/client/apiClient';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { haptics } from '@/elements/haptics';
import { AppointmentPicture } from '@/elements/pictures/AppointmentPicture';
import { useVisit } from '@/elements/visit/VisitProvider';
import { Modal } from '@/elements/windows/Modal';
import { reportError } from '@/platform/errorReports/reportError';

type Props = {
  /** The walk-in coupon that was just claimed. */
  couponId: number | undefined;
  location_id?: number;
  brand_id?: number;
  onClose: () => void;
};

/** Offers to book an appointment after a walk-in coupon was claimed. */
export const AppointmentPrompt = ({ couponId, location_id, brand_id, onClose }: Props) => {
  const { i18n } = useI18n();
  const visit = useVisit();
  /** A second tap may come before the next render. */
  const isAnswered = useRef(false);
  useEffect(() => {
    isAnswered.current = false;
  }, [couponId]);

  const answer = (act: (coupon_id: number) => void) => {
    if (!couponId || isAnswered.current) return;
    isAnswered.current = true;
    onClose();
    act(couponId);
  };

  /** The request runs in the background: the user doesn't have to wait for it. */
  const wait = () =>
    answer((coupon_id) => {
      haptics.confirm();
      const queries = { coupon_id, location_id, brand_id };
      apiClient.post('/api/v3/appointment_questionnaires/book_clinic', undefined, { queries }).catch(reportError);
    });

  const book = () =>
    answer((coupon_id) =>
      visit.close(() =>
        openRoute('offline_reservation', { screen: 'details', params: { coupon_id, location_id, brand_id } }),
      ),
    );

  return (
    <Modal visible={couponId !== undefined} closable={false} onRequestClose={wait}>
      <View style={styles.content}>
        <View style={styles.picture}>
          <AppointmentPicture />
        </View>
        <Heading text={i18n.t('texts.would_you_like_to_make_appointment')} textAlign="center" />
        <View style={styles.buttons}>
          <Button text={i18n.t('buttons.not_yet')} variant="secondary" style={styles.button} onPress={wait} />
          <Button text={i18n.t('buttons.yes')} style={styles.button} onPress={book} />
        </View>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  content: { gap: 20, padding: 20, paddingBottom: 32 },
  picture: { alignItems: 'center' },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
