import { toOptionalNumber } from '@/api/toOptionalNumber';
import { open } from '@/base/routes/moves';
import type { CreateOfflinePaymentParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { usePayment } from '@/catalogue/payment/usePayment';
import { Button, type ButtonProps } from '@/elements/Button';
import { Text } from '@/elements/Text';
import { openTill } from './itemBills';

type Props = {
  bill: CreateOfflinePaymentParams;
  /** When the page has read what was bought, and with it what is still to pay. */
  readAt: number;
  variant?: ButtonProps['variant'];
};

/** Pays a bill of something bought, or leads to its payment while that is open. */
export const PayButton = ({ bill, readAt, variant }: Props) => {
  const { i18n } = useI18n();
  const item = toOptionalNumber(bill.associated_order_id);
  const step = toOptionalNumber(bill.order_item_step_id);
  const { payment, standing } = usePayment(
    // With another price it is another bill.
    (purpose) =>
      'bill' in purpose &&
      purpose.item === item &&
      purpose.step === step &&
      (bill.consumption === undefined || purpose.amount === bill.consumption),
    readAt,
  );
  if (standing === 'paid') return <Text text={i18n.t('texts.payment_received')} weight="medium" />;
  const seePayment = () => {
    const params = { id: payment?.slug ?? '', source_order_item_slug: String(bill.associated_order_item_id) };
    open('offline_payment', { screen: 'details', params });
  };
  const isOpen = standing === 'open';
  return (
    <Button
      text={i18n.t(isOpen ? 'buttons.see_payment' : 'buttons.pay_now')}
      size="lg"
      textSize="lg"
      variant={variant}
      onPress={isOpen ? seePayment : () => openTill(bill)}
    />
  );
};
