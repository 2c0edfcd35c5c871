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

/** `i18n.t` takes full keys. `useI18n('salon')` also returns `t` for that section: `t('title')` is the text of "salon.title". */
export const useI18n = <Section extends string = never>(section?: Section) => {
  // Not `use`: the React Compiler doesn't treat it as a hook, and would create a new `t` at each render.
  const { currentLang, i18n, changeLanguage } = useContext(I18nContext);
  const t = ((key, options) => i18n.t(`${section}.${key}` as TextKey, options)) as SectionLookup<Section>;
  return { i18n, t, lang: currentLang, changeLanguage };
};
