type Value = string | number | boolean | null | undefined;

/** A value as part of a query key. A missing value gets a placeholder, so that different requests never share a key. */
export const keyPart = (name: string, value: Value) => String(value ?? '') || `empty_${name}`;

/** The key parts of several fields, in the order of `names`. */
export const keyParts = <Name extends string>(record: { [Key in Name]?: Value }, names: readonly Name[]) =>
  names.map((name) => keyPart(name, record[name]));
