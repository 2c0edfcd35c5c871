import { LOCALE } from '@/base/config';
import { reportError } from '@/platform/errorReports/reportError';
import { keyValueStore } from '@/platform/storage/keyValueStore';

const KEY = 'lang';

export const getStorageLocale = async () => {
  try {
    return (await keyValueStore.getItem(KEY)) || LOCALE;
  } catch (error) {
    reportError(error);
    return LOCALE;
  }
};

export const setStorageLocale = async (lang: string) => {
  try {
    await keyValueStore.setItem(KEY, lang);
  } catch (error) {
    // The running app changes its language all the same.
    reportError(error);
  }
};
