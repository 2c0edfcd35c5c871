import { CURRENCY } from '@/base/config';
import { country } from '@/base/country';
import { UNKNOWN } from '@/base/numberFormatter';
import type { Language } from '@/base/texts/languages';
import { useI18n } from '@/base/texts/useI18n';
import { formatNumber } from './createNumberFormatter';

const BAHT: Record<Language, string> = { en: 'baht', th: 'บาท', id: 'บาท' };

const withCurrency = (amount: string, lang: Language) => {
  if (amount === UNKNOWN) return amount;
  if (country.isCurrencyFirst) return `${CURRENCY}${amount}`;
  return amount ? `${amount} ${BAHT[lang]}` : BAHT[lang];
};

/** The currency's name, alone or with an amount that is already formatted. */
export const useCurrencyLabel = (amount = '') => withCurrency(amount, useI18n().lang);

/** An amount with its currency, for sentences. */
export const formatMoney = (amount: number | undefined, lang: Language) => withCurrency(formatNumber(amount), lang);

export const useFormatMoney = () => {
  const { lang } = useI18n();
  return (amount: number | undefined) => formatMoney(amount, lang);
};
