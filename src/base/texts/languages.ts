import { enUS } from 'date-fns/locale/en-US';
import { id } from 'date-fns/locale/id';
import { th } from 'date-fns/locale/th';

/** The app's languages with their date formats. If you add one, the compiler lists the missing translations. */
const languages = { en: enUS, th, id };

export type Language = keyof typeof languages;

export const LANGUAGES = Object.keys(languages) as Language[];

export const languageOf = (code: string | undefined, otherwise: Language = 'en') =>
  code !== undefined && Object.hasOwn(languages, code) ? (code as Language) : otherwise;

export const getDateLocale = (code: string) => languages[languageOf(code)];
