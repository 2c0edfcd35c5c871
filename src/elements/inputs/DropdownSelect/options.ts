import { isValidElement, type ReactNode } from 'react';

export type Value = string | number | boolean;

/** A record with a label, a value and maybe `disabled`; the select is told under which keys the first two stand. */
export type Option = object;

export type Section = { title: string; data: readonly Option[] };

export type Keys = { optionLabel: string; optionValue: string };

const read = (option: Option, key: string): unknown => (option as Record<string, unknown>)[key];

export const readLabel = (option: Option, { optionLabel }: Keys): ReactNode => {
  const label = read(option, optionLabel);
  return isValidElement(label) ? label : String(label ?? '');
};

export const readValue = <V extends Value>(option: Option, { optionValue }: Keys) => read(option, optionValue) as V;

export const isDisabled = (option: Option) => Boolean(read(option, 'disabled'));

const isSection = (entry: Option | Section): entry is Section =>
  'title' in entry && Boolean(entry.title) && 'data' in entry && Array.isArray(entry.data);

/** A flat list is one section without a title. */
export const toSections = (options: readonly (Option | Section)[]): readonly Section[] =>
  options.some(isSection) ? options.filter(isSection) : [{ title: '', data: options }];

/** The options whose label holds the text, in any case; sections without one fall away. */
export const searchOptions = (sections: readonly Section[], text: string, keys: Keys) => {
  if (!text) return sections;
  const wanted = text.toLowerCase();
  const isFound = (option: Option) => {
    const label = readLabel(option, keys);
    return typeof label === 'string' && label.toLowerCase().includes(wanted);
  };
  return sections
    .map(({ title, data }) => ({ title, data: data.filter(isFound) }))
    .filter(({ data }) => data.length > 0);
};

/** Takes the value out or adds it at the end, as long as there is room. */
export const toggleValue = <V>(values: readonly V[], value: V, room = Number.POSITIVE_INFINITY) => {
  if (values.includes(value)) return values.filter((other) => other !== value);
  return values.length < room ? [...values, value] : values;
};

/** What can be chosen at all. */
export const allValues = <V extends Value>(options: readonly Option[], keys: Keys) =>
  options.filter((option) => !isDisabled(option)).map((option) => readValue<V>(option, keys));
