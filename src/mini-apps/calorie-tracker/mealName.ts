import type { Language } from '@/base/texts/languages';
import type { Lookup } from '@/base/texts/lookup';

type Names = { name?: string; nameEn?: string; nameTh?: string; nameId?: string };

const ORDERS: Record<Language, (keyof Names)[]> = {
  en: ['nameEn', 'nameTh', 'name'],
  th: ['nameTh', 'nameEn', 'name'],
  id: ['nameId', 'nameEn', 'name'],
};

/** The meal's name in the app's language, or else in another one that the user may know. */
export const mealName = (names: Names, i18n: Lookup) => {
  const known = ORDERS[i18n.locale].find((key) => names[key]);
  return (known && names[known]) || i18n.t('calories.unknown');
};

export const NAMELESS = 'Unknown Meal';

/** The meal's name in analytics events. It doesn't depend on the app's language. */
export const plainName = ({ name, nameEn, nameTh }: Names) => name || nameEn || nameTh || NAMELESS;
