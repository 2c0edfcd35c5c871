import { IS_ENV_TH } from '@/base/config';
import { guarded } from './screen';

/** The browser build serves both countries: their first pages come with the first download, and only one is started. */
export const RootOfCountry = guarded(IS_ENV_TH ? require('./RootStack').default : require('./RootIndoStack').default);
