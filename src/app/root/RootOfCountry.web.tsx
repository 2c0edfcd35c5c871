import { country } from '@/base/country';
import { guarded } from './screen';

/** The browser build serves both countries: their first pages come with the first download, and only one is started. */
export const RootOfCountry = guarded(
  country.hasShop ? require('./RootStack').default : require('./RootIndoStack').default,
);
