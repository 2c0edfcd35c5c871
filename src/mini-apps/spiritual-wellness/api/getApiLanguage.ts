import { i18n } from '@/base/texts/i18n';

/** What the service calls the language that the app shows. */
export const getApiLanguage = (language = i18n.locale) => {
  const code = language.toUpperCase();
  return code === 'TH' || code === 'ID' ? code : 'EN';
};
