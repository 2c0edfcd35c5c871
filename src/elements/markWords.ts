type Run = { text: string; isMarked: boolean };

const literally = (word: string) => word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** A text in pieces: those that match a word of what was typed, in any letter case, and those between. */
export const markWords = (text: string, typed: string): Run[] => {
  // Of "sia siam" the longer one is marked whole.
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
