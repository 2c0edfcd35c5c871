import type { Language } from './languages';
import { findText, type KeyIn, type Plural, type TextKey, type TextTable } from './table';

export type TextOptions = Record<string, string | number | null | undefined>;

type TextOf<K extends TextKey> = TextTable[K] extends { en: readonly string[] } ? readonly string[] : string;

export type Lookup = {
  locale: Language;
  t: <K extends TextKey>(key: K, options?: TextOptions) => TextOf<K>;
  /** Looks up a key that is built from data. Returns `undefined` if there is no such text. */
  find: (key: string, options?: TextOptions) => string | undefined;
};

/** Looks up the texts of one section, by their keys without its name. */
export type SectionLookup<Section extends string> = <K extends KeyIn<Section>>(
  key: K,
  options?: TextOptions,
) => TextOf<Extract<`${Section}.${K}`, TextKey>>;

const PLACEHOLDER = /%\{(\w+)\}|\{\{(\w+)\}\}/g;

const fill = (text: string, options: TextOptions) =>
  text.replace(PLACEHOLDER, (_, name: string | undefined, braced: string) => String(options[name ?? braced] ?? ''));

const isPlural = (value: string | Plural | readonly string[]): value is Plural =>
  typeof value === 'object' && 'other' in value;

/** Creates the lookup for one language. Each language has another object, so that components render again after a change. */
export const createLookup = (locale: Language): Lookup => {
  const lookUp = (key: string, options: TextOptions = {}) => {
    const value = findText(key)?.[locale];
    if (value === undefined) return undefined;
    if (typeof value === 'string') return fill(value, options);
    return isPlural(value) ? fill(options.count === 1 ? value.one : value.other, options) : value;
  };

  return {
    locale,
    t: (key, options) => (lookUp(key, options) ?? key) as TextOf<typeof key>,
    find: (key, options) => {
      const text = lookUp(key, options);
      return typeof text === 'string' ? text : undefined;
    },
  };
};
