import { variantColor } from './variantColor';

test('returns the colours of text, icon and fill variants', () => {
  expect(variantColor('text', 'lightblue')).toBe('#66BAFF');
  expect(variantColor('icon', 'score')).toBe('#FFD312');
  expect(variantColor('fill', 'brand')).toBe('#338BFF');
});
