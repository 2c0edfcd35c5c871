import { createContext, use } from 'react';
import { LOCALE } from '@/base/config';
import { createLookup, type Lookup } from './lookup';

export type I18n = {
  currentLang: string;
  i18n: Lookup;
  changeLanguage: (lang: string) => Promise<void>;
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
