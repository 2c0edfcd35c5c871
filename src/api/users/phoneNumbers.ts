import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/max';

export type PhoneCountry = { name: string; iso2: string; dialCode: string };

/** The countries whose numbers can sign in, the first ones first. */
export const PHONE_COUNTRY_LIST: PhoneCountry[] = [
  { name: 'Thailand (ไทย)', iso2: 'th', dialCode: '66' },
  { name: 'Ukraine (Україна)', iso2: 'ua', dialCode: '380' },
];

export const dialCodeOf = (country: string) => PHONE_COUNTRY_LIST.find(({ iso2 }) => iso2 === country)?.dialCode ?? '';

/**
 * What the marketplace knows a number by: its digits as people of its country write them. Nothing when it is no number of
 * that country, however valid elsewhere: the code would go to somebody else.
 */
export const toMobile = (typed: string, country: string) => {
  const code = country.toUpperCase() as CountryCode;
  const number = parsePhoneNumberFromString(typed.replace(/[^0-9+]/g, ''), code);
  if (!number?.isValid() || number.country !== code) return undefined;
  return number.formatNational().replace(/\D/g, '');
};
