/** "1,500" and "12,000.50": commas between thousands, as the app itself writes amounts. */
const GROUPED = /^\d{1,3}(,\d{3})+(\.\d*)?$/;
const PLAIN = /^\d+([.,]\d*)?$/;

/** The number that stands at the start of what is being typed; 0 while there is none. */
export const readAmount = (text: string): number => {
  const typed = text.trim();
  const number = GROUPED.test(typed) ? typed.replaceAll(',', '') : typed.replaceAll(',', '.');
  return Number.parseFloat(number) || 0;
};

export const isAmount = (text: string) => GROUPED.test(text.trim()) || PLAIN.test(text.trim());
