import { parseValidPhoneNumber } from '@/api/users/phoneNumbers';
import type { Lookup } from '@/base/texts/lookup';

/** Checks a phone number against the country in the same form ("th"). */
export const phoneRule = (i18n: Lookup) => {
  const name = i18n.t('inputs.phone');
  return (value: unknown, { country_code = '' }: { country_code?: string }) => {
    if (typeof value !== 'string' || !value) return i18n.t('validations.required', { name });
    return parseValidPhoneNumber(value, country_code) ? undefined : i18n.t('validations.invalid', { name });
  };
};
