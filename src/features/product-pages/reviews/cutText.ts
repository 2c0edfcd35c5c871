/** Room for "... View all" at the end of the last line. */
const ROOM = 10;

/** The second half of an emoji, and the Thai vowels and tones that stand on the letter before them. */
const JOINED = /[\udc00-\udfff\u0e31\u0e34-\u0e3a\u0e47-\u0e4e]/;

/** What a text's first lines hold, with room at their end; nothing when the whole text fits. */
export const cutText = (text: string, lines: string[], limit: number) => {
  if (lines.length <= limit) return undefined;
  const shown = lines.slice(0, limit).join('').length;
  let end = shown > ROOM ? shown - ROOM : shown;
  while (JOINED.test(text.charAt(end))) end--;
  return text.slice(0, end).trim();
};
