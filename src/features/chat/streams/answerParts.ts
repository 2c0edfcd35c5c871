/** A piece of an answer as the assistant sends it. */
export type AnswerChunk = { type?: string; text?: string };

/** What is shown of an answer that is still being written: finished words, and under them what it is busy with. */
export type AnswerPart = {
  kind: 'words' | 'thought';
  /** As they came, or word by word. */
  pieces: readonly string[];
};

const BREAK = '<BREAK>';

/** The last thing that it thinks about. Thoughts come in pieces, with a mark between them. */
const lastThought = (text: string) => {
  const thoughts = text.split(BREAK).map((thought) => thought.trim());
  return thoughts.findLast((thought) => thought !== '') ?? '';
};

export const answerParts = (chunks: readonly AnswerChunk[]): AnswerPart[] => {
  const runs: { type: string; pieces: string[] }[] = [];
  for (const { type = '', text = '' } of chunks) {
    const last = runs.at(-1);
    if (last?.type === type) last.pieces.push(text);
    else runs.push({ type, pieces: [text] });
  }
  return runs.flatMap(({ type, pieces }, index): AnswerPart[] => {
    if (type === 'message') return pieces.some(Boolean) ? [{ kind: 'words', pieces }] : [];
    const isThought = type === 'thinking' || type === 'dummy';
    const thought = isThought && index === runs.length - 1 && lastThought(pieces.join(''));
    return thought ? [{ kind: 'thought', pieces: thought.split(/(?<= )/) }] : [];
  });
};

export const wholeAnswer = (chunks: readonly AnswerChunk[]) =>
  chunks.map(({ type, text = '' }) => (type === 'message' ? text : '')).join('');
