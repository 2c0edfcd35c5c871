/** The number that a route parameter, an id or an amount stands for; nothing for an empty one, 0 included. */
export const toOptionalNumber = (value: unknown) => {
  if (!value) return undefined;
  const number = Number(value);
  return Number.isNaN(number) ? undefined : number;
};
