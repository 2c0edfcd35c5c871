import { country } from '@/base/country';
import { withPageBoundary } from './lazyScreen';

/** The browser build contains both countries' stacks in its first download, and `require` runs only one of them. */
export const RootOfCountry = withPageBoundary(
  country.hasShop ? require('./RootStack').default : require('./RootIndoStack').default,
);
