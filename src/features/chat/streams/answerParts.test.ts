import { type AnswerChunk, answerParts, wholeAnswer } from './answerParts';

const think = (text: string): AnswerChunk => ({ type: 'thinking', text });
const say = (text: string): AnswerChunk => ({ type: 'message', text });

test.each<[what: string, chunks: AnswerChunk[], shown: string[]]>([
  ['the current thought', [think('A<BREAK>Beginning'), think(' of B')], ['(Beginning of B)']],
  ['the last complete thought until another begins', [think('A<BREAK>B<BREAK>')], ['(B)']],
  ['no thoughts once the text begins', [think('A'), say('He'), say('llo')], ['Hello']],
  ['a thought after the first text', [say('One'), think('hm')], ['One', '(hm)']],
  ['the text before and after a thought', [say('One'), think('hm'), say('Two')], ['One', 'Two']],
  ['no chunks of an unknown type', [say('One'), { type: 'tool', text: 'x' }, {}], ['One']],
])('shows %s', (_, chunks, shown) => {
  expect(answerParts(chunks).map(({ kind, text }) => (kind === 'words' ? text : `(${text})`))).toEqual(shown);
});

test('joins the text of a whole answer without changes', () => {
  expect(wholeAnswer([think('hm'), say('a '), say(' b'), { type: 'message' }, say('\nc')])).toBe('a  b\nc');
});
