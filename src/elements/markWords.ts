type Run = { text: string; isMarked: boolean };

const literally = (word: string) => word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** Thai vowels and tone marks that are drawn above or below the letter before them, and so in its colour. */
const THAI_MARK = /[\u0e31\u0e33-\u0e3a\u0e47-\u0e4e]/;

/** Splits a text into the parts that are covered by words of `typed`, ignoring case, and those between them. */
export const markWords = (text: string, typed: string): Run[] => {
  // The longest first: with "sia siam" typed, "Siam" is marked as a whole.
  const words = typed.split(' ').sort((a, b) => b.length - a.length);
  const pattern = new RegExp(words.map(literally).join('|'), 'iy');
  const runs: Run[] = [];
  let markEnd = 0;
  for (let index = 0; index < text.length; index += 1) {
    pattern.lastIndex = index;
    const [word = ''] = pattern.exec(text) ?? [];
    markEnd = Math.max(markEnd, index + word.length);
    const isMarked = index < markEnd;
    const letter = text.charAt(index);
    const run = runs.at(-1);
    if (run && (run.isMarked === isMarked || THAI_MARK.test(letter))) run.text += letter;
    else runs.push({ text: letter, isMarked });
  }
  return runs;
};
