import { nameClosingButton } from '@/platform/alerts/closingButton';
import { setSpokenLanguage } from '@/platform/spokenLanguage/spokenLanguage';
import { LOCALE } from '../config';
import { createLookup, type Lookup } from './lookup';

let current = createLookup(LOCALE);

/**
 * The lookup for code outside screens: alerts, link openers. It follows the language that the app shows.
 * Components take theirs from `useI18n`, or they keep the old language until something else redraws them.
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
