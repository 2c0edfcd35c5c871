/** Converts a route parameter, an id or an amount; `undefined` if it is empty, the number 0 or not numeric. */
export const toOptionalNumber = (value: unknown) => {
  if (!value) return undefined;
  const number = Number(value);
  return Number.isNaN(number) ? undefined : number;
};
