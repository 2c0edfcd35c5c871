/** The millilitres that a text begins with; nothing when there are none to drink. */
export const parseMillilitres = (text: string) => {
  const amount = Number.parseInt(text, 10);
  return amount > 0 ? amount : undefined;
};
