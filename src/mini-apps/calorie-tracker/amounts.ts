import { isKnown, numberFormatter } from '@/base/numberFormatter';

/** The nutrients of a meal, in the order in which they are listed. */
export const NUTRIENTS = [
  { key: 'calories', sign: '🔥', unit: 'kcal' },
  { key: 'carbs', sign: '🍞', unit: 'g' },
  { key: 'protein', sign: '🍖', unit: 'g' },
  { key: 'fats', sign: '🥑', unit: 'g' },
  { key: 'sugar', sign: '🍭', unit: 'g' },
] as const;

export type Nutrient = (typeof NUTRIENTS)[number];
export type NutrientKey = Nutrient['key'];

/** An amount is missing if it isn't known. */
export type Amounts = { [Key in NutrientKey]?: number };

const each = <Value>(read: (key: NutrientKey) => Value) =>
  Object.fromEntries(NUTRIENTS.map(({ key }) => [key, read(key)])) as Record<NutrientKey, Value>;

/** Replaces missing amounts by 0, for services and analytics events that require all of them. */
export const fillMissingAmounts = (amounts: Amounts = {}) => each((key) => (isKnown(amounts[key]) ? amounts[key] : 0));

/** Adds up meals. If no meal has an amount, it is missing from the sum, too. Without meals the sum is 0. */
export const sumAmounts = (meals: Amounts[]): Amounts =>
  each((key) => {
    const known = meals.map((meal) => meal[key]).filter(isKnown);
    return known.length === 0 && meals.length > 0 ? undefined : known.reduce((sum, value) => sum + value, 0);
  });

/** Doesn't round, but removes floating-point errors: 10.1 and 20.2 are 30.3, not 30.299999999999997. */
const formatExact = numberFormatter((value) => String(Number(value.toPrecision(12))));

export const formatAmount = (value: number | undefined, unit: Nutrient['unit']) => formatExact(value, ` ${unit}`);
