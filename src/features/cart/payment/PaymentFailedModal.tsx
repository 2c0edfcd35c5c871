import { type Ref, useImperativeHandle, useState } from 'react';
import { useI18n } from '@/app/texts/useI18n';
import { PaymentFailedDialog } from '@/catalogue/payment/PaymentFailedDialog';
import { useCartPayNow } from './useCartPayNow';
import '../texts';

export type PaymentFailedModalRef = { open: () => void; close: () => void };

type Props = { cartId: string; onDismiss?: () => void; ref?: Ref<PaymentFailedModalRef> };

/** Shown over the cart after a payment that came to nothing; the next try is by card. */
export const PaymentFailedModal = ({ cartId, onDismiss, ref }: Props) => {
  const { i18n } = useI18n();
  const [isVisible, setVisible] = useState(false);
  const { onPress: payAgain, isLoading } = useCartPayNow({ cart_id: cartId });

  const close = () => {
    setVisible(false);
    onDismiss?.();
  };
  useImperativeHandle(ref, () => ({ open: () => setVisible(true), close }));

  const tryAgain = () => {
    payAgain();
    close();
  };

  return (
    <PaymentFailedDialog
      visible={isVisible}
      backText={i18n.t('buttons.back_to_cart')}
      isLoading={isLoading}
      onTryAgain={tryAgain}
      onClose={close}
    />
  );
};
