import { CURRENCY, IS_ENV_ID } from '@/app/config';
import { useI18n } from '@/app/texts/useI18n';

/** The currency alone, or written into an amount that is formatted already. */
export const useCurrencyLabel = (amount = '') => {
  const { lang } = useI18n();
  if (IS_ENV_ID) return `${CURRENCY}${amount}`;
  const baht = lang === 'en' ? 'baht' : 'บาท';
  return amount ? `${amount} ${baht}` : baht;
};
