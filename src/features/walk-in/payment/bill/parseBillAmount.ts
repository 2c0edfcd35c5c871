import { formatNumber } from '@/catalogue/createNumberFormatter';

/** Between thousands, as the app itself writes amounts: "1,500", in Indonesia "1.500". */
const GROUP = formatNumber(1000).replace(/\d/g, '');

/** The amount that is typed, down to the smallest coin; 0 while there is none, or none that is certain. */
export const parseBillAmount = (text: string, group = GROUP): number => {
  const typed = text.trim();
  const isGrouped = new RegExp(`^\\d{1,3}(\\${group}\\d{3})+(?!\\${group})([.,]\\d{0,2})?$`).test(typed);
  const number = (isGrouped ? typed.replaceAll(group, '') : typed).replace(',', '.');
  return /^\d+(\.\d{0,2})?$/.test(number) ? Number(number) : 0;
};
