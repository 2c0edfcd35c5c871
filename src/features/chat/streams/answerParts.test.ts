import { type AnswerChunk, answerParts, wholeAnswer } from './answerParts';

const think = (text: string): AnswerChunk => ({ type: 'thinking', text });
const say = (text: string): AnswerChunk => ({ type: 'message', text });

test.each<[what: string, chunks: AnswerChunk[], shown: string[]]>([
  ['the thought that is under way', [think('A<BREAK>Beginning'), think(' of B')], ['(Beginning of B)']],
  ['the last whole thought, until another begins', [think('A<BREAK>B<BREAK>')], ['(B)']],
  ['no thoughts once it writes', [think('A'), say('He'), say('llo')], ['Hello']],
  ['what it thinks in between', [say('One'), think('hm')], ['One', '(hm)']],
  ['each stretch of words', [say('One'), think('hm'), say('Two')], ['One', 'Two']],
  ['nothing of what it doesn’t know', [say('One'), { type: 'tool', text: 'x' }, {}], ['One']],
])('of an answer people see %s', (_, chunks, shown) => {
  expect(answerParts(chunks).map(({ kind, text }) => (kind === 'words' ? text : `(${text})`))).toEqual(shown);
});

test('the answer is its words, as they came', () => {
  expect(wholeAnswer([think('hm'), say('a '), say(' b'), { type: 'message' }, say('\nc')])).toBe('a  b\nc');
});
