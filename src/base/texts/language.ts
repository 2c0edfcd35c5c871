import { LOCALE } from '@/base/config';
import { reportError } from '@/platform/errorReports/reportError';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { type Language, languageOf } from './languages';

const KEY = 'lang';

export const getStorageLocale = async () => {
  try {
    return languageOf((await keyValueStore.getItem(KEY)) ?? undefined, LOCALE);
  } catch (error) {
    reportError(error);
    return LOCALE;
  }
};

export const setStorageLocale = async (lang: Language) => {
  try {
    await keyValueStore.setItem(KEY, lang);
  } catch (error) {
    // The running app changes its language all the same.
    reportError(error);
  }
};
