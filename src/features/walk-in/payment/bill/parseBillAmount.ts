import { formatNumber } from '@/catalogue/createNumberFormatter';

/** The separator of thousands that the app itself uses: "1,500", in Indonesia "1.500". */
const GROUP = formatNumber(1000).replace(/\d/g, '');

/** Parses a typed amount with up to two decimals. Returns 0 if there is none, or if it is ambiguous. */
export const parseBillAmount = (text: string, group = GROUP): number => {
  const typed = text.trim();
  const isGrouped = new RegExp(`^\\d{1,3}(\\${group}\\d{3})+(?!\\${group})([.,]\\d{0,2})?$`).test(typed);
  const number = (isGrouped ? typed.replaceAll(group, '') : typed).replace(',', '.');
  return /^\d+(\.\d{0,2})?$/.test(number) ? Number(number) : 0;
};
