type Run = { text: string; isMarked: boolean };

const literally = (word: string) => word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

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
    const run = runs.at(-1);
    if (run?.isMarked === isMarked) run.text += text.charAt(index);
    else runs.push({ text: text.charAt(index), isMarked });
  }
  return runs;
};
