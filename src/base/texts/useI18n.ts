import { createContext, useContext } from 'react';
import { LOCALE } from '../config';
import type { Language } from './languages';
import { createLookup, type Lookup, type SectionLookup } from './lookup';
import type { TextKey } from './table';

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

/** `useI18n('salon')` gives a `t` for that section of the texts beside `i18n`, which knows them all: `t('title')`. */
export const useI18n = <Section extends string = never>(section?: Section) => {
  // The React Compiler doesn't count `use` as a hook: `t` would be another one each time, and with it all that is made of it.
  const { currentLang, i18n, changeLanguage } = useContext(I18nContext);
  const t = ((key, options) => i18n.t(`${section}.${key}` as TextKey, options)) as SectionLookup<Section>;
  return { i18n, t, lang: currentLang, changeLanguage };
};
