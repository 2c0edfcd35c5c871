import type { Branch } from './catalogue/types';

/** These brands take bookings themselves, by phone or message. All others are booked through the shop. */
const BOOK_THEMSELVES = [2007, 2010, 2014];
const HOSPITAL = 2008;

export const booksItself = (brandId: number) => BOOK_THEMSELVES.includes(brandId);

/** How to contact a branch about a booking. Every third one can only be reached through the shop's agents. */
export const contactsOf = ({ id, brandId }: Branch) => {
  if (id % 3 === 0) return { tavoro_line: '', partner_line: null, phones: [], emails: [] };
  const number = `02-555-0${id}`;
  return {
    tavoro_line: '@tavoro',
    partner_line: booksItself(brandId) ? `clinic${id}` : null,
    phones: brandId === HOSPITAL ? [number, '1669'] : [number],
    emails: [`branch${id}@clinics.example`],
  };
};
