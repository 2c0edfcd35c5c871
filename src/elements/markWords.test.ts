import { markWords } from './markWords';

test.each([
  ['BTS Siam, Bangkok', 'siam', 'BTS [Siam], Bangkok'],
  ['BTS Siam, Bangkok', ' bang  SIAM', 'BTS [Siam], [Bang]kok'],
  ['Siam Sia', 'sia siam', '[Siam] [Sia]'],
  ['Siam', 'sia iam', '[Siam]'],
  ['Rama IV (St. Louis)', '. (', 'Rama IV [(]St[.] Louis)'],
  ['BTS สยาม', 'สยาม', 'BTS [สยาม]'],
  ['น้ำมันที่นี่', 'น', '[น้ำ]มั[น]ที่[นี่]'],
  ['Siam', '', 'Siam'],
])('marks the words of a search: in "%s", "%s" gives "%s"', (text, typed, marked) => {
  const runs = markWords(text, typed);
  expect(runs.map((run) => (run.isMarked ? `[${run.text}]` : run.text)).join('')).toBe(marked);
});
