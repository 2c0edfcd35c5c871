import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js/max';
import { COUNTRY } from '@/base/country';

type Phone = { national: string; international: string; dial: string };

/** Short lines, 1669 for instance, belong to no numbering plan. */
const shortLine = (text: string): Phone | undefined =>
  /^\d+$/.test(text) ? { national: text, international: text, dial: text } : undefined;

/**
 * The phone number with which a provider's contact text begins: the longest row of digit groups that is a number here.
 * Nothing for other texts, such as the name of a messenger account.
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
