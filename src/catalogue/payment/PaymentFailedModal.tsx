import { StyleSheet, View } from 'react-native';
import { PAYMENT_MODES, type PaymentMode } from '@/api/orders/paymentModes';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { Text } from '@/elements/Text';
import { Modal } from '@/elements/windows/Modal';
import { PaymentFailedPicture } from './PaymentFailedPicture';

type Props = {
  visible: boolean;
  /** The payment method: each has a message of its own. */
  mode?: PaymentMode;
  /** The text of a second button, which only closes the dialog. */
  backText?: string;
  isLoading?: boolean;
  onTryAgain: () => void;
  onClose: () => void;
};

/** Says that a payment has failed, online or at a branch. */
export const PaymentFailedModal = ({ visible, mode = 'regular', backText, isLoading, onTryAgain, onClose }: Props) => {
  const { i18n } = useI18n();
  return (
    <Modal visible={visible} closable={false} onRequestClose={onClose}>
      <View style={styles.content}>
        <PaymentFailedPicture />
        <Heading text={i18n.t('texts.payment_failed')} textAlign="center" />
        <Text text={i18n.t(PAYMENT_MODES[mode].failure)} textAlign="center" />
        <View style={styles.buttons}>
          {backText && (
            <Button
              text={backText}
              variant="secondary"
              size="lg"
              textWeight="semibold"
              fullWidth={false}
              style={styles.button}
              onPress={onClose}
            />
          )}
          <Button
            text={i18n.t('buttons.try_again')}
            size="lg"
            textWeight="semibold"
            fullWidth={false}
            disabled={isLoading}
            loading={isLoading}
            style={styles.button}
            onPress={onTryAgain}
          />
        </View>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, padding: 24 },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: 10, marginTop: 12 },
  button: { flex: 1 },
});
