import { i18n } from '@/base/texts/i18n';
import type { Language } from '@/base/texts/languages';

/** The app's language as the service expects it: "EN". */
export const getApiLanguage = (language = i18n.locale) => language.toUpperCase() as Uppercase<Language>;
