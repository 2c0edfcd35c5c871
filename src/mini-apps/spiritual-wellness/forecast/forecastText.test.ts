import '@/app/texts';
import type { Language } from '@/base/texts/languages';
import { createLookup } from '@/base/texts/lookup';
import type { ForecastType } from '../api/spiritualWellnessApiClient';
import { formatSharedForecast, paragraphsOf } from './forecastText';

test('splits a forecast into paragraphs, and drops empty ones', () => {
  expect(paragraphsOf('No marks')).toEqual(['No marks']);
  expect(paragraphsOf('<p>One </p><p> \n</p><p></p><p>Two</p>')).toEqual(['One', 'Two']);
});

const share = (type: ForecastType, forecast: string, language: Language = 'en') =>
  formatSharedForecast({
    type,
    sign: { key: 'Leo', icon: '♌' },
    forecast,
    now: new Date('2026-03-09T12:00:00'),
    i18n: createLookup(language),
  });

test('shares the whole text of a daily forecast', () => {
  expect(share('daily', '<p>One</p><p>Two</p>')).toContain(
    '♌ LEO DAILY FORECAST\n9 MARCH 2026\n\nOne\n\n\n\nTwo\n\n🌟',
  );
  expect(share('daily', '', 'id')).toContain('RAMALAN HARIAN LEO\n9 MARET 2026\n\n\n\n🌟');
});

test.each([
  ['<p>One</p><p>123456789</p>', 'One\n\n1234... read'],
  ['<p>One</p>', 'One\n\n... read'],
  // An emoji isn't cut in half.
  ['<p>One</p><p>123🌙5678</p>', 'One\n\n123... read'],
])('shares only the beginning of a monthly forecast: %s', (forecast, shared) => {
  expect(share('monthly', forecast)).toContain(`♌ LEO MONTHLY FORECAST\nMARCH 2026\n\n${shared}`);
});
