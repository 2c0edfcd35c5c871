const MAX_SEARCHES = 10;

/** Puts a search in front of the others, and removes its earlier entry. An empty text changes nothing. */
export const prependSearch = (items: string[], text: string) =>
  text.trim() ? [text, ...items.filter((item) => item !== text)].slice(0, MAX_SEARCHES) : items;
