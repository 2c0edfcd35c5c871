import { PaymentFailedDialog } from '@/catalogue/payment/PaymentFailedDialog';

/** The gateway has taken no money. Closing it in any way leads back to the bill. */
export const FailedSheet = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => (
  <PaymentFailedDialog visible={visible} onTryAgain={onClose} onClose={onClose} />
);
