import '@/platform/browser/mouseAsFinger';
import './texts';
import { registerRootComponent } from 'expo';
import { enableScreens } from 'react-native-screens';
import { hideLaunchScreen } from '@/platform/launchScreen/launchScreen';
import { App } from './App';

// As on a phone, only the tab in front is drawn: pages may be see-through.
enableScreens();

/** Beside the app the browser shows the design system, at /kit. No phone build holds it. */
if (globalThis.location.pathname === '/kit') {
  import('@/kit/KitPage').then(({ KitPage }) => {
    registerRootComponent(KitPage);
    hideLaunchScreen();
  });
} else {
  registerRootComponent(App);
}
