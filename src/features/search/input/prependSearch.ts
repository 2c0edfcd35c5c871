const MAX_SEARCHES = 10;

/** The newest first, each once. Nothing is no search. */
export const prependSearch = (items: string[], text: string) =>
  text.trim() ? [text, ...items.filter((item) => item !== text)].slice(0, MAX_SEARCHES) : items;
