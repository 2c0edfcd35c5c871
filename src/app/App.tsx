import { QueryClientProvider } from '@tanstack/react-query';
import { queryClient } from '@/api/queryClient';
import { takeUpSession } from '@/api/session/forgetUser';
import { IS_DEV } from '@/base/config';
import { I18nContext } from '@/base/texts/useI18n';
import { useLocale } from '@/base/texts/useLocale';
import { forgetPersonRecords } from '@/health/personKeys';
import { takeAlertsAlong } from '@/mini-apps/air-quality/alerts/choices';
import { wrapWithErrorReports } from '@/platform/errorReports/errorReports';
import { reportError } from '@/platform/errorReports/reportError';
import { registerFonts } from '@/platform/fonts/registerFonts';
import { keepLaunchScreen } from '@/platform/launchScreen/launchScreen';
import { SystemBars } from '@/platform/systemBars/SystemBars';
import { AppNavigation } from './AppNavigation';
import { renewPages } from './root/renewPages';
import { AppProvider } from './start/AppProvider';
import { forgetPersonFiles } from './start/forgetPersonFiles';
import { startServices } from './start/services';

keepLaunchScreen();
registerFonts();
startServices();
forgetPersonRecords();
forgetPersonFiles();
renewPages();
takeAlertsAlong();
takeUpSession().catch(reportError);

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
