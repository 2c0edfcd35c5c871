import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Text } from '@/elements/Text';
import { ItemCard } from './ItemCard';

/** After the doctor's word the rest is paid at the branch, with the phone. */
export const PayAfterVisitCard = ({ isPaying, onPress }: { isPaying: boolean; onPress: () => void }) => {
  const { i18n } = useI18n();
  return (
    <ItemCard title={i18n.t('texts.pay_after_evaluation')}>
      <Text text={i18n.t('texts.pay_after_evaluation_description')} size="xs" variant="weak" />
      <Button
        text={i18n.t(isPaying ? 'buttons.see_payment' : 'buttons.pay_now')}
        size="lg"
        textSize="lg"
        variant="warning"
        onPress={onPress}
      />
    </ItemCard>
  );
};
