import type { ComponentProps } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { Text } from '@/elements/Text';
import { ItemCard } from './ItemCard';
import { PayButton } from './PayButton';

/** After the doctor's word the rest is paid at the branch, with the phone. */
export const PayAfterVisitCard = (payment: ComponentProps<typeof PayButton>) => {
  const { i18n } = useI18n();
  return (
    <ItemCard title={i18n.t('texts.pay_after_evaluation')}>
      <Text text={i18n.t('texts.pay_after_evaluation_description')} size="xs" variant="weak" />
      <PayButton variant="warning" {...payment} />
    </ItemCard>
  );
};
