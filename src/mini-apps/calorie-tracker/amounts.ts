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

export type Amounts = Record<NutrientKey, number>;
/** As a service sends them: some may be missing. */
export type SentAmounts = { [Key in NutrientKey]?: number | null };

/** What isn't known counts nothing. */
export const readAmount = (sent: unknown) => (Number.isFinite(Number(sent)) ? Number(sent) : 0);

const each = (read: (key: NutrientKey) => number) =>
  Object.fromEntries(NUTRIENTS.map(({ key }) => [key, read(key)])) as Amounts;

export const readAmounts = (sent: SentAmounts | null | undefined) => each((key) => readAmount(sent?.[key]));

export const sumAmounts = (meals: SentAmounts[]) =>
  each((key) => meals.reduce((sum, meal) => sum + readAmount(meal[key]), 0));

/** Unrounded, but without the crumbs that adding leaves: 10.1 and 20.2 are 30.3. */
export const writeNumber = (value: unknown) => String(Number(readAmount(value).toPrecision(12)));

export const writeAmount = (value: unknown, unit: Nutrient['unit']) => `${writeNumber(value)} ${unit}`;
