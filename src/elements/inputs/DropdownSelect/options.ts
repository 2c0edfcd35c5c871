import { isValidElement, type ReactNode } from 'react';

export type Value = string | number | boolean;

/** An object with a label, a value and perhaps `disabled`. The select's props name the keys of the first two. */
export type Option = object;

export type Section = { title: string; data: readonly Option[] };

type Item = { label: ReactNode; value: Value; isDisabled: boolean };

export type Group = { title: string; items: Item[] };

const isSection = (entry: Option | Section): entry is Section =>
  'title' in entry && Boolean(entry.title) && 'data' in entry && Array.isArray(entry.data);

/** Groups the options by section. A flat list becomes one group without a title. */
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

/** The options whose label contains the text, ignoring case. Empty groups are left out. */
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

/** Removes the value, or appends it unless there are already `limit` values. */
export const toggleValue = <V>(values: readonly V[], value: V, limit = Number.POSITIVE_INFINITY) => {
  if (values.includes(value)) return values.filter((other) => other !== value);
  return values.length < limit ? [...values, value] : values;
};
