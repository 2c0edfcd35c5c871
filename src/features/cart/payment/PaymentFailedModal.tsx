import { useI18n } from '@/base/texts/useI18n';
import { PaymentFailedDialog } from '@/catalogue/payment/PaymentFailedDialog';

type Props = {
  visible: boolean;
  mode: string | null | undefined;
  isPaying: boolean;
  onTryAgain: () => void;
  onDismiss: () => void;
};

/** Shown over the cart after a payment that came to nothing. */
export const PaymentFailedModal = ({ visible, mode, isPaying, onTryAgain, onDismiss }: Props) => {
  const { i18n } = useI18n();
  return (
    <PaymentFailedDialog
      visible={visible}
      mode={mode}
      backText={i18n.t('buttons.back_to_cart')}
      isLoading={isPaying}
      onTryAgain={() => {
        onTryAgain();
        onDismiss();
      }}
      onClose={onDismiss}
    />
  );
};
