/** A piece of an answer as the assistant sends it. */
export type AnswerChunk = { type?: string; text?: string };

/** What is shown while an answer is being written: its words so far, and below them the assistant's current thought. */
export type AnswerPart = { kind: 'words' | 'thought'; text: string };

const BREAK = '<BREAK>';

/** The latest thought. Thoughts arrive in pieces, separated by `BREAK`. */
const lastThought = (text: string) => {
  const thoughts = text.split(BREAK).map((thought) => thought.trim());
  return thoughts.findLast((thought) => thought !== '') ?? '';
};

export const answerParts = (chunks: readonly AnswerChunk[]): AnswerPart[] => {
  const runs: { type: string; text: string }[] = [];
  for (const { type = '', text = '' } of chunks) {
    const last = runs.at(-1);
    if (last?.type === type) last.text += text;
    else runs.push({ type, text });
  }
  return runs.flatMap(({ type, text }, index): AnswerPart[] => {
    if (type === 'message') return text ? [{ kind: 'words', text }] : [];
    const isThought = type === 'thinking' || type === 'dummy';
    const thought = isThought && index === runs.length - 1 && lastThought(text);
    return thought ? [{ kind: 'thought', text: thought }] : [];
  });
};

export const wholeAnswer = (chunks: readonly AnswerChunk[]) =>
  chunks.map(({ type, text = '' }) => (type === 'message' ? text : '')).join('');
