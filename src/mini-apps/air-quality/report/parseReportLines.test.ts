import { parseReportLines } from './parseReportLines';

test.each([
  ['**The air today**\r', [{ kind: 'heading', text: 'The air today' }]],
  ['**Note:** stay **inside**', [{ kind: 'paragraph', text: 'Note: stay inside' }]],
  ['**Note:**', [{ kind: 'paragraph', text: 'Note:' }]],
  ['- Wear a mask', [{ kind: 'bullet', text: 'Wear a mask' }]],
  ['• Wear a mask', [{ kind: 'bullet', text: 'Wear a mask' }]],
  ['12) Go home', [{ kind: 'bullet', text: 'Go home' }]],
  ['- 1. Go home', [{ kind: 'bullet', text: 'Go home' }]],
  ['2.5 times the limit', [{ kind: 'paragraph', text: '2.5 times the limit' }]],
  ['### Advice', [{ kind: 'paragraph', text: '### Advice' }]],
  ['\n---\n  \n—', []],
])('parses %j', (text, lines) => {
  expect(parseReportLines(text)).toEqual(lines);
});
