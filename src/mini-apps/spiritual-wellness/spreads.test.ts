import './texts';
import { createLookup } from '@/base/texts/lookup';
import type { SpreadType } from './api/spiritualWellnessApiClient';
import { getSpreadTitle } from './spreads';

test.each([
  ['celtic-cross', 'Celtic Cross'],
  ['horseshoe', 'Tarot Reading'],
  [undefined, 'Tarot Reading'],
])('the title of the spread %s is "%s"', (type, title) => {
  expect(getSpreadTitle(type as SpreadType, createLookup('en'))).toBe(title);
});
