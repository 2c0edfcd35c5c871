import { isKnown, numberFormatter } from '@/base/numberFormatter';

/** What is counted of every meal, in the order in which it is listed. */
export const NUTRIENTS = [
  { key: 'calories', sign: '🔥', unit: 'kcal' },
  { key: 'carbs', sign: '🍞', unit: 'g' },
  { key: 'protein', sign: '🍖', unit: 'g' },
  { key: 'fats', sign: '🥑', unit: 'g' },
  { key: 'sugar', sign: '🍭', unit: 'g' },
] as const;

export type Nutrient = (typeof NUTRIENTS)[number];
export type NutrientKey = Nutrient['key'];

/** Some may not be known. */
export type Amounts = { [Key in NutrientKey]?: number };

const each = <Value>(read: (key: NutrientKey) => Value) =>
  Object.fromEntries(NUTRIENTS.map(({ key }) => [key, read(key)])) as Record<NutrientKey, Value>;

/** For services and reports, which want every number: what isn't known counts nothing. */
export const fillMissingAmounts = (amounts: Amounts = {}) => each((key) => (isKnown(amounts[key]) ? amounts[key] : 0));

/** What isn't known of any meal isn't known of the sum. */
export const sumAmounts = (meals: Amounts[]): Amounts =>
  each((key) => {
    const known = meals.map((meal) => meal[key]).filter(isKnown);
    return known.length === 0 && meals.length > 0 ? undefined : known.reduce((sum, value) => sum + value, 0);
  });

/** Unrounded, but without the crumbs that adding leaves: 10.1 and 20.2 are 30.3. */
const formatExact = numberFormatter((value) => String(Number(value.toPrecision(12))));

export const formatAmount = (value: number | undefined, unit: Nutrient['unit']) => formatExact(value, ` ${unit}`);
