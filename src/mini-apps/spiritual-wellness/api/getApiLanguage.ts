import { i18n } from '@/base/texts/i18n';
import type { Language } from '@/base/texts/languages';

/** What the service calls the language that the app shows. */
export const getApiLanguage = (language = i18n.locale) => language.toUpperCase() as Uppercase<Language>;
