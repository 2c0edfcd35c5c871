import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/max';

type PhoneCountry = { name: string; iso2: string; dialCode: string };

/** The countries whose phone numbers can sign in, in the order in which they are offered. */
const PHONE_COUNTRY_LIST: PhoneCountry[] = [
  { name: 'Thailand (ไทย)', iso2: 'th', dialCode: '66' },
  { name: 'Ukraine (Україна)', iso2: 'ua', dialCode: '380' },
];

/** The same countries, as options of a select field. */
export const PHONE_COUNTRY_OPTIONS = PHONE_COUNTRY_LIST.map(({ name, dialCode, iso2 }) => ({
  label: `${name} (+${dialCode})`,
  value: iso2,
}));

/** The country of a profile, "th". An empty string if its phone numbers can't sign in. */
export const phoneCountryOf = (code: string | undefined) =>
  PHONE_COUNTRY_LIST.find(({ iso2 }) => iso2 === code?.toLowerCase())?.iso2 ?? '';

export const dialCodeOf = (country: string) => PHONE_COUNTRY_LIST.find(({ iso2 }) => iso2 === country)?.dialCode ?? '';

/**
 * Parses a phone number as users type it, or as the marketplace sends it, sometimes as a JSON number. `undefined` if it isn't
 * valid in that country ("th"), even if it is in another: the code would be sent to somebody else.
 */
export const parseValidPhoneNumber = (typed: string, country: string) => {
  const code = country.toUpperCase() as CountryCode;
  const number = parsePhoneNumberFromString(String(typed).replace(/[^0-9+]/g, ''), code);
  return number?.isValid() && number.country === code ? number : undefined;
};

/** A phone number as the marketplace stores it: in national format, digits only. */
export const toMobile = (typed: string, country: string) =>
  parseValidPhoneNumber(typed, country)?.formatNational().replace(/\D/g, '');
