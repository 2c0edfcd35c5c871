import { variantColor } from './variantColor';

test('a word of a text, an icon or a surface has a colour', () => {
  expect(variantColor('text', 'lightblue')).toBe('#66BAFF');
  expect(variantColor('icon', 'score')).toBe('#FFD312');
  expect(variantColor('fill', 'brand')).toBe('#338BFF');
});
