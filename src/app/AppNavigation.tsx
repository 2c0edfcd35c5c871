import { NavigationContainer } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { capturePostHogScreen } from '@/base/analytics/capturePostHogScreen';
import { logFirebaseEvent } from '@/base/analytics/firebaseEvents';
import { canGoBack, navigationRef } from '@/base/routes/navigation';
import { RequestPermissionNotificationsModal } from '@/device/permissions/RequestPermissionNotificationsModal';
import { LightTheme } from '@/elements/theme';
import { ToastProvider } from '@/elements/toast/ToastProvider';
import { PressOutsideProvider } from '@/elements/windows/PressOutside';
import { GestureRoot } from '@/platform/gestures/GestureRoot';
import { beforeEachPress, pausePresses } from '@/platform/gestures/pressPause';
import { KeyboardProvider } from '@/platform/keyboard/KeyboardProvider';
import { useSystemBack } from '@/platform/systemBack/useSystemBack';
import { focusedRoutes, getFullRouteName, isScreenLoading } from './links/getFullRouteName';
import { useDeepLinks } from './links/useDeepLinks';
import { RootOfCountry } from './root/RootOfCountry';
import { onNavigationReady } from './start/onNavigationReady';
import { useStartTasks } from './start/useStartTasks';

/** The key of the last screen that was sent to PostHog. */
let lastSentKey: string | undefined;

/** While a page's code is loading, its full name isn't known yet: it is logged once its screen is there. */
const logScreen = () => {
  const state = navigationRef.getRootState();
  if (state && isScreenLoading(state)) return;
  const screen_name = getFullRouteName(state);
  logFirebaseEvent({ event: 'screen_view', value: { screen_name } });
  const key = navigationRef.getCurrentRoute()?.key;
  if (key === lastSentKey) return;
  lastSentKey = key;
  capturePostHogScreen(screen_name);
};

/** Tabs count as one page: switching them quickly must not pause presses. */
const pageInFront = () => {
  const pages = focusedRoutes(navigationRef.getRootState());
  return (pages.find(({ name }) => name === 'tabs') ?? pages.at(-1))?.key;
};

let page: string | undefined;

const ready = () => {
  page = pageInFront();
  logScreen();
  onNavigationReady();
};

const followPage = () => {
  if (page === pageInFront()) return;
  page = pageInFront();
  pausePresses();
};
beforeEachPress(followPage);

const followState = () => {
  logScreen();
  followPage();
};

/** Returns `false` on the first page: Android's back button then leaves the app. */
const leavePage = () => {
  if (!canGoBack()) return false;
  navigationRef.goBack();
  return true;
};

export const AppNavigation = () => {
  const links = useDeepLinks();
  useSystemBack(leavePage);
  useStartTasks();

  if (!links) return null;
  return (
    <GestureRoot style={styles.fill}>
      <PressOutsideProvider>
        <NavigationContainer
          ref={navigationRef}
          theme={LightTheme}
          initialState={links.initialState}
          onReady={ready}
          onStateChange={followState}
        >
          <SafeAreaProvider>
            <ToastProvider>
              <KeyboardProvider>
                <RootOfCountry />
                <RequestPermissionNotificationsModal />
              </KeyboardProvider>
            </ToastProvider>
          </SafeAreaProvider>
        </NavigationContainer>
      </PressOutsideProvider>
    </GestureRoot>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
