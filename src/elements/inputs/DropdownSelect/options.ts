import { isValidElement, type ReactNode } from 'react';

export type Value = string | number | boolean;

/** A record with a label, a value and maybe `disabled`; the select is told under which keys the first two stand. */
export type Option = object;

export type Section = { title: string; data: readonly Option[] };

type Item = { label: ReactNode; value: Value; isDisabled: boolean };

export type Group = { title: string; items: Item[] };

const isSection = (entry: Option | Section): entry is Section =>
  'title' in entry && Boolean(entry.title) && 'data' in entry && Array.isArray(entry.data);

/** The options below the titles of their sections. A flat list is one group without a title. */
export const groupsOf = (options: readonly (Option | Section)[], labelKey = 'label', valueKey = 'value'): Group[] => {
  const itemOf = (option: Option) => {
    const { [labelKey]: label, [valueKey]: value, disabled } = option as Record<string, unknown>;
    return {
      label: isValidElement(label) ? label : String(label ?? ''),
      value: value as Value,
      isDisabled: Boolean(disabled),
    };
  };
  const sections = options.filter(isSection);
  return (sections.length > 0 ? sections : [{ title: '', data: options }]).map(({ title, data }) => ({
    title,
    items: data.map(itemOf),
  }));
};

/** The options whose label holds the text, in any case; groups without one fall away. */
export const searchGroups = (groups: Group[], text: string) => {
  if (!text) return groups;
  const wanted = text.toLowerCase();
  return groups
    .map(({ title, items }) => ({
      title,
      items: items.filter(({ label }) => typeof label === 'string' && label.toLowerCase().includes(wanted)),
    }))
    .filter(({ items }) => items.length > 0);
};

/** Takes the value out or adds it at the end, as long as there is room. */
export const toggleValue = <V>(values: readonly V[], value: V, room = Number.POSITIVE_INFINITY) => {
  if (values.includes(value)) return values.filter((other) => other !== value);
  return values.length < room ? [...values, value] : values;
};
