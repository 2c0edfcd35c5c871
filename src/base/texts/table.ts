import type { Language } from './languages';

/**
 * Every visible text, by dotted key, its three languages side by side. A room's texts stand in a `texts.ts` of its
 * own, which adds them here and their types to `TextTable`. The app loads them all at its start (src/app/texts.ts).
 */

/** A text that counts: "one" for 1, "other" for every other `count`. */
export type Plural = { one: string; other: string };

type TextEntry = Record<Language, string> | Record<Language, Plural> | Record<Language, readonly string[]>;

/**
 * Holds each entry to its languages, not the whole: one that lacks a language is told where it stands. (After `T extends
 * Record<string, TextEntry>` the compiler would call all texts of the app unknown.)
 */
type Entries<T> = T & Record<keyof T, TextEntry>;

/** Filled by every `texts.ts` through declaration merging. */
// biome-ignore lint/suspicious/noEmptyInterface: the rooms' texts extend it
export interface TextTable {}

/**
 * In a room's `texts.ts`:
 *
 *     const texts = addTexts({ 'buttons.buy': { en: 'Buy', th: 'ซื้อ', id: 'Beli' } });
 *     declare module '@/base/texts/table' {
 *       interface TextTable extends TextsOf<typeof texts> {}
 *     }
 *
 * An interface can't extend `typeof texts` by itself.
 */
export type TextsOf<T> = T;

export type TextKey = keyof TextTable & string;

/** What follows in the keys that begin with a section's name: "title" for "salon.title". */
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

/** For texts whose keys begin alike: `addSection('salon', { title: ... })` adds "salon.title". */
export const addSection = <Section extends string, T>(section: Section, texts: Entries<T>): InSection<Section, T> =>
  addTexts(Object.fromEntries(Object.entries(texts).map(([key, entry]) => [`${section}.${key}`, entry])) as never);

export const findText = (key: string) => table.get(key);
