import { useI18n } from '@/base/texts/useI18n';
import { cardPrices, type PackagePrices } from './products/cardPrices';
import { useFormatMoney } from './useCurrencyLabel';

/** Formats a card's label: screen readers read it in place of all texts on the card. */
export const useFormatCardLabel = () => {
  const { i18n } = useI18n();
  const formatMoney = useFormatMoney();
  return (texts: (string | false | undefined)[], prices: PackagePrices = {}) => {
    const { price = 0 } = prices;
    const { best = price, deposit } = cardPrices(prices);
    return [
      ...texts,
      deposit !== undefined &&
        `${i18n.t('texts.deposit')} ${deposit === 0 ? i18n.t('texts.free') : formatMoney(deposit)}`,
      best > 0 && formatMoney(best),
      best < price && i18n.t('texts.instead_of', { price: formatMoney(price) }),
    ]
      .filter(Boolean)
      .join(', ');
  };
};
