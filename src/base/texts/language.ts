import { LOCALE } from '@/base/config';
import { storedRecord } from '@/platform/storage/storedRecord';
import { languageOf } from './languages';

const stored = storedRecord<string>('lang', LOCALE);

export const getStorageLocale = async () => languageOf(await stored.read(), LOCALE);
export const setStorageLocale = stored.write;
