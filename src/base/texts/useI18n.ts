import { createContext, use } from 'react';
import { LOCALE } from '@/base/config';
import type { Language } from './languages';
import { createLookup, type Lookup } from './lookup';

export type I18n = {
  currentLang: Language;
  i18n: Lookup;
  changeLanguage: (lang: Language) => Promise<void>;
};

export const I18nContext = createContext<I18n>({
  currentLang: LOCALE,
  i18n: createLookup(LOCALE),
  changeLanguage: async () => {},
});

export const useI18n = () => {
  const { currentLang, i18n, changeLanguage } = use(I18nContext);
  return { i18n, lang: currentLang, changeLanguage };
};
