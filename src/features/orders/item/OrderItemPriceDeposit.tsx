import { useI18n } from '@/base/texts/useI18n';
import { Price } from '@/catalogue/Price';
import { Text } from '@/elements/Text';
import { ItemCard, ItemRow } from './ItemCard';

type Props = { price: number | undefined; depositFee: number | undefined };

/** The amount that was paid in the app: the price, or only a deposit. */
export const OrderItemPriceDeposit = ({ price, depositFee }: Props) => {
  const { i18n } = useI18n();
  return (
    <ItemCard title={i18n.t('texts.payment')}>
      <ItemRow label={i18n.t(depositFee === undefined ? 'texts.total_amount' : 'texts.deposit_paid')}>
        {depositFee === 0 ? (
          <Text text={i18n.t('texts.free_deposit')} weight="semibold" />
        ) : (
          <Price
            price={depositFee && depositFee > 0 ? depositFee : price}
            minPrecision={2}
            priceSize="base"
            currencySize="base"
          />
        )}
      </ItemRow>
    </ItemCard>
  );
};
