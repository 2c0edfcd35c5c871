import { useI18n } from '@/base/texts/useI18n';
import { Text } from '@/elements/Text';
import { ItemCard } from './ItemCard';
import type { ItemBills } from './itemBills';
import { PayButton } from './PayButton';
import { useBillPayment } from './useBillPayment';

type Props = { isAsked: boolean | undefined; bill: ItemBills['rest']; readAt: number };

/** Asks for the rest after a deposit, which is paid at the branch with the app. `isAsked` may be `false` once it is ordered. */
export const PayAfterVisitCard = ({ isAsked, bill, readAt }: Props) => {
  const { i18n } = useI18n();
  const payment = useBillPayment(bill, readAt);
  if (!isAsked && !payment.isOrdered) return null;
  return (
    <ItemCard title={i18n.t(payment.paid ? 'texts.payment_received' : 'texts.pay_after_evaluation')}>
      {!payment.paid && (
        <>
          <Text text={i18n.t('texts.pay_after_evaluation_description')} size="xs" variant="weak" />
          <PayButton payment={payment} variant="warning" />
        </>
      )}
    </ItemCard>
  );
};
