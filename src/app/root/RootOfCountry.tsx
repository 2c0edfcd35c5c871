import { reportError } from '@/platform/errorReports/reportError';
import { type LoadScreen, lazyScreen } from './lazyScreen';

/**
 * Only the running country's half of the app is in a phone build, which knows its country while it is bundled: the
 * comparison, written out like this, drops the other half.
 */
const load: LoadScreen =
  process.env.EXPO_PUBLIC_ENV === 'th' ? () => import('./RootStack') : () => import('./RootIndoStack');

// On its way while the version is still being checked.
load().catch(reportError);

export const RootOfCountry = lazyScreen(load);
