import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/max';

/** A phone number as people of its country write it, 081-234-5678; as it is when it can't be read. */
export const formatPhoneNational = (phone: string | number | undefined, country: string | undefined) => {
  if (!phone || !country) return '';
  const text = String(phone);
  const parsed = parsePhoneNumberFromString(text, country.toUpperCase() as CountryCode);
  return parsed?.formatNational().replaceAll(' ', '-') || text;
};
