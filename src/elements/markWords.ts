type Run = { text: string; isMarked: boolean };

const literally = (word: string) => word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** Splits a text into the pieces that match a word of `typed`, ignoring case, and those between them. */
export const markWords = (text: string, typed: string): Run[] => {
  // The longest first: with "sia siam" typed, "Siam" is marked as a whole.
  const words = typed
    .split(' ')
    .filter(Boolean)
    .sort((a, b) => b.length - a.length);
  if (words.length === 0) return [{ text, isMarked: false }];
  return text
    .split(new RegExp(`(${words.map(literally).join('|')})`, 'gi'))
    .map((piece, index) => ({ text: piece, isMarked: index % 2 === 1 }))
    .filter((run) => run.text !== '');
};
