import '@/platform/browser/mouseAsFinger';
import './texts';
import { registerRootComponent } from 'expo';
import { enableScreens } from 'react-native-screens';
import { hideLaunchScreen } from '@/platform/launchScreen/launchScreen';
import { App } from './App';

// Hides the other tabs, as on a phone: pages may be transparent.
enableScreens();

/** The browser build also contains the design system, at /kit. Phone builds don't. */
if (globalThis.location.pathname === '/kit') {
  import('@/kit/KitPage').then(({ KitPage }) => {
    registerRootComponent(KitPage);
    hideLaunchScreen();
  });
} else {
  registerRootComponent(App);
}
