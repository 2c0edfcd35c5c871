import { country } from '@/base/country';
import { withPageBoundary } from './lazyScreen';

/** The browser build serves both countries: their first pages come with the first download, and only one is started. */
export const RootOfCountry = withPageBoundary(
  country.hasShop ? require('./RootStack').default : require('./RootIndoStack').default,
);
