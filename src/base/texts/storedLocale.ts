import { storedRecord } from '@/platform/storage/storedRecord';
import { LOCALE } from '../config';
import { languageOf } from './languages';

const stored = storedRecord<string>('lang', LOCALE);

/** The language that the user has chosen, or else the build's. */
export const getStorageLocale = async () => languageOf(await stored.read(), LOCALE);
export const setStorageLocale = stored.write;
