import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/max';

type PhoneCountry = { name: string; iso2: string; dialCode: string };

/** The countries whose numbers can sign in, the first ones first. */
const PHONE_COUNTRY_LIST: PhoneCountry[] = [
  { name: 'Thailand (ไทย)', iso2: 'th', dialCode: '66' },
  { name: 'Ukraine (Україна)', iso2: 'ua', dialCode: '380' },
];

/** The same to choose from. */
export const PHONE_COUNTRY_OPTIONS = PHONE_COUNTRY_LIST.map(({ name, dialCode, iso2 }) => ({
  label: `${name} (+${dialCode})`,
  value: iso2,
}));

/** The one of them that a profile names, "th"; the empty text for any other. */
export const phoneCountryOf = (code: string | undefined) =>
  PHONE_COUNTRY_LIST.find(({ iso2 }) => iso2 === code?.toLowerCase())?.iso2 ?? '';

export const dialCodeOf = (country: string) => PHONE_COUNTRY_LIST.find(({ iso2 }) => iso2 === country)?.dialCode ?? '';

/**
 * A number as people type it, or as the marketplace tells it, which may leave the quotes out. Nothing when it is no number of
 * that country ("th"), however valid elsewhere: what is sent to it would go to somebody else.
 */
export const parseValidPhoneNumber = (typed: string, country: string) => {
  const code = country.toUpperCase() as CountryCode;
  const number = parsePhoneNumberFromString(String(typed).replace(/[^0-9+]/g, ''), code);
  return number?.isValid() && number.country === code ? number : undefined;
};

/** What the marketplace knows a number by: its digits as people of its country write them. */
export const toMobile = (typed: string, country: string) =>
  parseValidPhoneNumber(typed, country)?.formatNational().replace(/\D/g, '');
