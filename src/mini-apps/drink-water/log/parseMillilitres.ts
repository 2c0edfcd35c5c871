/** Parses the whole number at the start of a text. `undefined` if there is none, or if it isn't above 0. */
export const parseMillilitres = (text: string) => {
  const amount = Number.parseInt(text, 10);
  return amount > 0 ? amount : undefined;
};
