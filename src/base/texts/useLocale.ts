import { useEffect, useState } from 'react';
import { LOCALE } from '../config';
import { applyLanguage } from './i18n';
import type { Language } from './languages';
import { createLookup } from './lookup';
import { getStorageLocale, setStorageLocale } from './storedLocale';
import type { I18n } from './useI18n';

/** The language state of the app: the stored language, else the build's. */
export const useLocale = (): I18n & { isLoading: boolean } => {
  const [i18n, setI18n] = useState(() => createLookup(LOCALE));
  const [isLoading, setLoading] = useState(true);

  const show = (lang: Language) => {
    const lookup = createLookup(lang);
    applyLanguage(lookup);
    setI18n(lookup);
  };

  useEffect(() => {
    getStorageLocale().then((lang) => {
      show(lang);
      setLoading(false);
    });
  }, []);

  const changeLanguage = async (lang: Language) => {
    await setStorageLocale(lang);
    show(lang);
  };

  return { currentLang: i18n.locale, i18n, changeLanguage, isLoading };
};
