import { QueryClientProvider } from '@tanstack/react-query';
import { queryClient } from '@/api/queryClient';
import { restoreSession } from '@/api/session/sessionLifecycle';
import { IS_DEV } from '@/base/config';
import { I18nContext } from '@/base/texts/useI18n';
import { useLocale } from '@/base/texts/useLocale';
import { clearRecordsOnUserChange } from '@/mini-app-shared/userStorageKeys';
import { moveGuestAlertsOnSignIn } from '@/mini-apps/air-quality/alerts/choices';
import { wrapWithErrorReports } from '@/platform/errorReports/errorReports';
import { reportError } from '@/platform/errorReports/reportError';
import { registerFonts } from '@/platform/fonts/registerFonts';
import { keepLaunchScreen } from '@/platform/launchScreen/launchScreen';
import { SystemBars } from '@/platform/systemBars/SystemBars';
import { AppNavigation } from './AppNavigation';
import { resetPagesOnUserChange } from './root/resetPagesOnUserChange';
import { AppProvider } from './start/AppProvider';
import { clearFilesOnUserChange } from './start/clearFilesOnUserChange';
import { startServices } from './start/startServices';

keepLaunchScreen();
registerFonts();
startServices();
clearRecordsOnUserChange();
clearFilesOnUserChange();
resetPagesOnUserChange();
moveGuestAlertsOnSignIn();
restoreSession().catch(reportError);

const TheApp = () => {
  const { isLoading, ...locale } = useLocale();
  if (isLoading) return null;
  return (
    <I18nContext value={locale}>
      <QueryClientProvider client={queryClient}>
        <SystemBars style="dark" />
        <AppProvider>
          <AppNavigation />
        </AppProvider>
      </QueryClientProvider>
    </I18nContext>
  );
};

export const App = IS_DEV ? TheApp : wrapWithErrorReports(TheApp);
