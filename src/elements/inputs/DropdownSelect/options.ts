export type Value = string | number | boolean;

export type Option = { label: string; value: Value; disabled?: boolean };

export type Section = { title: string; data: readonly Option[] };

/** The options below the titles of their sections. A flat list is one section without a title. */
export const sectionsOf = (options: readonly (Option | Section)[]): Section[] => {
  const sections = options.filter((entry) => 'data' in entry);
  return sections.length > 0 ? sections : [{ title: '', data: options.filter((entry) => 'value' in entry) }];
};

/** The options whose label holds the text, in any case; sections without one fall away. */
export const searchSections = (sections: Section[], text: string) => {
  if (!text) return sections;
  const wanted = text.toLowerCase();
  return sections
    .map(({ title, data }) => ({ title, data: data.filter(({ label }) => label.toLowerCase().includes(wanted)) }))
    .filter(({ data }) => data.length > 0);
};

/** Takes the value out or adds it at the end, as long as there is room. */
export const toggleValue = <V>(values: readonly V[], value: V, room = Number.POSITIVE_INFINITY) => {
  if (values.includes(value)) return values.filter((other) => other !== value);
  return values.length < room ? [...values, value] : values;
};
