const MOST = 10;

/** The newest first, each once. Nothing is no search. */
export const withSearch = (items: string[], text: string) =>
  text.trim() ? [text, ...items.filter((item) => item !== text)].slice(0, MOST) : items;
