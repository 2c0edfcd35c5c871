/** Characters to leave free at the end of the last line, for "... View all". */
const ROOM = 10;

/** Characters that belong to the one before them: second halves of emojis, and Thai vowels and tone marks. */
const JOINED = /[\udc00-\udfff\u0e31\u0e34-\u0e3a\u0e47-\u0e4e]/;

/** Cuts a text to its first lines, with room at the end. `undefined` if the whole text fits. */
export const cutText = (text: string, lines: string[], limit: number) => {
  if (lines.length <= limit) return undefined;
  const shown = lines.slice(0, limit).join('').length;
  let end = shown > ROOM ? shown - ROOM : shown;
  while (JOINED.test(text.charAt(end))) end--;
  return text.slice(0, end).trim();
};
