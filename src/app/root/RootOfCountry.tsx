import { IS_ENV_TH } from '@/app/config';
import { type LoadScreen, screen } from './screen';

/**
 * Only the running country's half of the app is ever loaded. A phone build knows its country while it is bundled, and
 * the comparison, written out like this, drops the other half from it; the browser build asks when it starts.
 */
const load: LoadScreen =
  process.env.EXPO_PUBLIC_ENV === 'th'
    ? () => import('./RootStack')
    : process.env.EXPO_PUBLIC_ENV === 'id'
      ? () => import('./RootIndoStack')
      : () => (IS_ENV_TH ? import('./RootStack') : import('./RootIndoStack'));

// On its way while the version is still being checked.
load().catch(() => {});

export const RootOfCountry = screen(load);
