import * as React from 'react';
import { StyleSheet } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';
import type { Language } from '@/base/texts/languages';
import type { PriceProps } from './Price';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

/** The texts in the row, from left to right. Struck-through ones are wrapped in tildes. */
const read = async (build: string, lang: Language, props: PriceProps) => {
  jest.resetModules();
  jest.doMock('react', () => React);
  jest.doMock('@/platform/buildConfig/buildConfig', () => ({ buildConfig: { ENV: build } }));
  const { I18nContext }: typeof import('@/base/texts/useI18n') = require('@/base/texts/useI18n');
  const { createLookup }: typeof import('@/base/texts/lookup') = require('@/base/texts/lookup');
  const { Price }: typeof import('./Price') = require('./Price');
  let screen: ReactTestRenderer | undefined;
  await act(async () => {
    screen = create(
      <I18nContext value={{ currentLang: lang, i18n: createLookup(lang), changeLanguage: async () => {} }}>
        <Price {...props} />
      </I18nContext>,
    );
  });
  const texts = screen?.root.findAll(({ type }) => String(type) === 'Text') ?? [];
  return texts.map(({ props: { children, style } }) =>
    StyleSheet.flatten(style).textDecorationLine === 'line-through' ? `~${children}~` : children,
  );
};

const inlinePriceCurrency = true;

test.each<[string, Language, PriceProps, string[]]>([
  ['th', 'en', { price: 1500 }, ['1,500', 'baht']],
  ['th', 'th', { price: 1500 }, ['1,500', 'บาท']],
  ['th', 'id', { price: 1500, inlinePriceCurrency }, ['1,500 บาท']],
  ['th', 'en', { price: 1234.567 }, ['1,234.57', 'baht']],
  ['th', 'en', { price: 1000, minPrecision: 2 }, ['1,000.00', 'baht']],
  ['th', 'en', { price: -100 }, ['-100', 'baht']],
  ['th', 'en', { price: undefined }, ['–']],
  ['th', 'en', { price: 'free' as unknown as number, inlinePriceCurrency }, ['–']],
  ['th', 'en', { price: 2000, variant: 'old' }, ['~2,000~']],
  ['th', 'en', { price: 2000, variant: 'old', inlinePriceCurrency }, ['~2,000 baht~']],
  ['th', 'en', { price: 9, inlinePriceCurrency, format: (amount) => `Lower than ${amount}` }, ['Lower than 9 baht']],
  ['th', 'en', { price: 9, format: (amount) => `${amount}+` }, ['9+', 'baht']],
  ['id', 'id', { price: 1500 }, ['Rp', '1.500']],
  ['id', 'en', { price: 1234.567, inlinePriceCurrency }, ['Rp1.234,567']],
  ['id', 'id', { price: 1500, variant: 'old' }, ['~1.500~']],
])('the "%s" build in the language "%s" shows %j as %j', async (build, lang, props, texts) => {
  expect(await read(build, lang, props)).toEqual(texts);
});
