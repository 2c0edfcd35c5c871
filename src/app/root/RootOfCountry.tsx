import { reportError } from '@/platform/errorReports/reportError';
import { type LoadScreen, lazyScreen } from './lazyScreen';

/**
 * A phone build contains only its own country's pages. The bundler drops the others only if the comparison is written out here:
 * through a constant from another file it wouldn't.
 */
const load: LoadScreen =
  process.env.EXPO_PUBLIC_ENV === 'th' ? () => import('./RootStack') : () => import('./RootIndoStack');

// Loading starts while the version is still being checked.
load().catch(reportError);

export const RootOfCountry = lazyScreen(load);
