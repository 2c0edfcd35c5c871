import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/max';
import { COUNTRY } from '@/base/country';

type Phone = { national: string; international: string; dial: string };

/** The phone number library doesn't accept short numbers such as 1669. */
const shortLine = (text: string): Phone | undefined =>
  /^\d+$/.test(text) ? { national: text, international: text, dial: text } : undefined;

/**
 * The phone number at the start of a provider's contact text: the longest sequence of digit groups that is valid in the
 * country. `undefined` for other texts, e.g. the name of a messenger account.
 */
export const parseContactPhone = (contact: string | number, country: string = COUNTRY): Phone | undefined => {
  const text = String(contact).trim();
  const [row = ''] = /^\+?[\d\s().-]+/.exec(text) ?? [];
  const groups = row.split(/(?<=\d)(?=\D)/);
  for (let count = groups.length; count > 0; count -= 1) {
    const number = parsePhoneNumberFromString(groups.slice(0, count).join(''), country.toUpperCase() as CountryCode);
    if (number?.isValid()) {
      const national = number.formatNational();
      return { national, international: number.number, dial: national.replace(/\s/g, '') };
    }
  }
  return shortLine(text);
};
