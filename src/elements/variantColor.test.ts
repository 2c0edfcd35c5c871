import { LightTheme } from './theme';
import { findColor, tokenOf } from './variantColor';

test.each([
  ['text', 'brand', '#338BFF'],
  ['text', 'lightBlue', '#66BAFF'],
  ['text', 'lime_light', undefined],
  ['icon', 'score', '#FFD312'],
  ['fill', 'lightGray', undefined],
  ['fill', '', undefined],
] as const)('%s, variant "%s": %s', (kind, variant, color) => {
  expect(findColor(tokenOf(kind, variant), undefined, LightTheme.colors)).toBe(color);
});

test('a theme of its own goes before the theme of the screen, for the tokens that it has', () => {
  const own = { textBrand: '#123456' };
  expect(findColor('textBrand', own, LightTheme.colors)).toBe('#123456');
  expect(findColor('textError', own, LightTheme.colors)).toBe('#E8463A');
});

test('a colour list is no colour of a text', () => {
  expect(findColor('gradientBrandButton', LightTheme.colors)).toBeUndefined();
});
