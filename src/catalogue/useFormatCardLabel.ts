import type { ProductsAttributesSchema } from '@/api/catalogue/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { cardPrices, type PackagePrices } from './products/cardPrices';
import { useFormatMoney } from './useCurrencyLabel';

type Product = PackagePrices & Pick<ProductsAttributesSchema, 'visible' | 'coupon' | 'custom_coupon_label'>;

/** Formats a card's label: screen readers read it in place of all texts on the card. */
export const useFormatCardLabel = () => {
  const { i18n } = useI18n();
  const formatMoney = useFormatMoney();
  return (texts: (string | false | undefined)[], product: Product = {}) => {
    const { price = 0 } = product;
    const { best = price, deposit } = cardPrices(product);
    return [
      ...texts,
      product.visible === false && i18n.t('texts.not_for_sale'),
      deposit !== undefined &&
        `${i18n.t('texts.deposit')} ${deposit === 0 ? i18n.t('texts.free') : formatMoney(deposit)}`,
      best > 0 && formatMoney(best),
      best < price && i18n.t('texts.instead_of', { price: formatMoney(price) }),
      product.coupon && i18n.t('texts.coupon', { text: product.coupon }),
      product.custom_coupon_label,
    ]
      .filter(Boolean)
      .join(', ');
  };
};
