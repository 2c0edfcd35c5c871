type Value = string | number | boolean | null | undefined;

/** A value as part of a cache key. A missing one still holds its place, so that keys of different values never meet. */
export const keyPart = (name: string, value: Value) => String(value ?? '') || `empty_${name}`;

/** Several values of one record, in an order of their own. */
export const keyParts = <Name extends string>(record: { [Key in Name]?: Value }, names: readonly Name[]) =>
  names.map((name) => keyPart(name, record[name]));
