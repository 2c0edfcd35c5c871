import { IS_DEV } from '@/base/config';
import { country } from '@/base/country';
import { navigationRef } from '@/base/routes/navigation';
import { registerNavigation } from '@/platform/errorReports/errorReports';
import { hideLaunchScreen } from '@/platform/launchScreen/launchScreen';

/** The Thai home page is rendered behind the launch screen during this time. */
const HOME_DRAWING_MS = 500;

export const onNavigationReady = async () => {
  if (!IS_DEV) registerNavigation(navigationRef);
  if (country.hasShop) await new Promise((done) => setTimeout(done, HOME_DRAWING_MS));
  await hideLaunchScreen();
};
