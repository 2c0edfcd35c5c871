import { nameClosingButton } from '@/platform/alerts/closingButton';
import { setSpokenLanguage } from '@/platform/spokenLanguage/spokenLanguage';
import { LOCALE } from '../config';
import { createLookup, type Lookup } from './lookup';

let current = createLookup(LOCALE);

/**
 * The texts for code outside components, such as alerts. Components use `useI18n`, which renders them again when the language
 * changes.
 */
export const i18n: Lookup = {
  get locale() {
    return current.locale;
  },
  t: (key, options) => current.t(key, options),
  find: (key, options) => current.find(key, options),
};

export const applyLanguage = (lookup: Lookup) => {
  current = lookup;
  setSpokenLanguage(lookup.locale);
  nameClosingButton(lookup.t('buttons.ok'));
};
