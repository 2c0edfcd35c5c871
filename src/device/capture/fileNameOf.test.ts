import { fileNameOf } from './fileNameOf';

test.each([
  ['ขูดหินปูน 100% + ฟลูออไรด์', 'ขูดหินปูน 100% + ฟลูออไรด์'],
  ['Botox 50/100 units: "new"', 'Botox 50_100 units_ _new_'],
  ['../../databases/app', '_.._databases_app'],
  ['a\nb\u0000c', 'a_b_c'],
  ['..', 'screenshot'],
  ['', 'screenshot'],
  [`${'x'.repeat(79)}😀`, 'x'.repeat(79)],
  [`${'x'.repeat(78)}😀😀`, `${'x'.repeat(78)}😀`],
])('turns the title %j into the file name %j', (title, name) => {
  expect(fileNameOf(title)).toBe(name);
});
