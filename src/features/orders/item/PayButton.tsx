import { useI18n } from '@/base/texts/useI18n';
import { Button, type ButtonProps } from '@/elements/Button';
import type { BillPayment } from './useBillPayment';

type Props = { payment: BillPayment; variant?: ButtonProps['variant'] };

/** Pays a bill, or opens its payment if one has already begun. */
export const PayButton = ({ payment: { isOpen, press }, variant }: Props) => {
  const { i18n } = useI18n();
  const text = i18n.t(isOpen ? 'buttons.see_payment' : 'buttons.pay_now');
  return <Button text={text} size="lg" textSize="lg" variant={variant} onPress={press} />;
};
