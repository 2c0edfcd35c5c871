export type Position = { latitude: number; longitude: number };

const RADIUS = 6371;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Kilometres between two places, as the crow flies, to one decimal. */
export const distanceBetween = (from: Position, to: Position) => {
  const height = radians(to.latitude - from.latitude);
  const width = radians(to.longitude - from.longitude);
  const chord =
    Math.sin(height / 2) ** 2 +
    Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude)) * Math.sin(width / 2) ** 2;
  return Math.round(2 * RADIUS * Math.asin(Math.sqrt(chord)) * 10) / 10;
};

const numbersOf = (text: string | null | undefined, count: number) => {
  const numbers = text?.split(',').map((part) => (part.trim() === '' ? Number.NaN : Number(part))) ?? [];
  return numbers.length === count && numbers.every(Number.isFinite) ? numbers : undefined;
};

/** "13.7563,100.5018" */
export const parsePosition = (text: string | null | undefined): Position | undefined => {
  const [latitude, longitude] = numbersOf(text, 2) ?? [];
  return latitude === undefined || longitude === undefined ? undefined : { latitude, longitude };
};

export type Area = { south: number; west: number; north: number; east: number };

/** The visible part of a map: south, west, north, east. */
export const parseArea = (text: string | null | undefined): Area | undefined => {
  const [south, west, north, east] = numbersOf(text, 4) ?? [];
  if (south === undefined || west === undefined || north === undefined || east === undefined) return undefined;
  return { south, west, north, east };
};

export const isInside = ({ latitude, longitude }: Position, area: Area) =>
  latitude >= area.south && latitude <= area.north && longitude >= area.west && longitude <= area.east;
