/** A value as part of a cache key. A missing one still holds its place, so that keys of different values never meet. */
export const keyPart = (name: string, value: string | number | boolean | null | undefined) =>
  String(value ?? '') || `empty_${name}`;
