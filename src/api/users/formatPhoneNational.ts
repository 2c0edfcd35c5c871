import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/max';

/** A phone number in national format, 081-234-5678. If it can't be parsed it is returned as it is. */
export const formatPhoneNational = (phone: string | number | undefined, country: string | undefined) => {
  if (!phone || !country) return '';
  const text = String(phone);
  const parsed = parsePhoneNumberFromString(text, country.toUpperCase() as CountryCode);
  return parsed?.formatNational().replaceAll(' ', '-') || text;
};
