import type { Language } from './languages';

/**
 * All visible texts, by dotted key. Each folder has a `texts.ts`, which adds its texts here and their types to `TextTable`. The
 * app loads them all at its start, in `src/app/texts.ts`.
 */

/** A text with a number: `one` if `count` is 1, else `other`. */
export type Plural = { one: string; other: string };

type TextEntry = Record<Language, string> | Record<Language, Plural> | Record<Language, readonly string[]>;

/**
 * Checks each entry by itself, so that the compiler points at the one that lacks a language. With `T extends Record<string,
 * TextEntry>` one such mistake would make all text keys in the app unknown.
 */
type Entries<T> = T & Record<keyof T, TextEntry>;

/** Filled by every `texts.ts` through declaration merging. */
// biome-ignore lint/suspicious/noEmptyInterface: every texts.ts extends it
export interface TextTable {}

/**
 * The types of the texts in a `texts.ts`:
 *
 *     const texts = addTexts({ 'buttons.buy': { en: 'Buy', th: 'ซื้อ', id: 'Beli' } });
 *     declare module '@/base/texts/table' {
 *       interface TextTable extends TextsOf<typeof texts> {}
 *     }
 *
 * An interface can't extend `typeof texts` directly.
 */
export type TextsOf<T> = T;

export type TextKey = keyof TextTable & string;

/** The keys of a section without its name: "title" for "salon.title". */
export type KeyIn<Section extends string> = TextKey extends infer Key
  ? Key extends `${Section}.${infer Rest}`
    ? Rest
    : never
  : never;

const table = new Map<string, TextEntry>();

export const addTexts = <T>(texts: Entries<T>): T => {
  for (const [key, entry] of Object.entries<TextEntry>(texts)) table.set(key, entry);
  return texts;
};

type InSection<Section extends string, T> = { [Key in keyof T & string as `${Section}.${Key}`]: T[Key] };

/** Adds texts whose keys have the same prefix: `addSection('salon', { title: ... })` adds "salon.title". */
export const addSection = <Section extends string, T>(section: Section, texts: Entries<T>): InSection<Section, T> =>
  addTexts(Object.fromEntries(Object.entries(texts).map(([key, entry]) => [`${section}.${key}`, entry])) as never);

export const findText = (key: string) => table.get(key);
