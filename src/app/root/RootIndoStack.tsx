import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { setRouteLoaders } from '@/base/routes/preloadRoute';
import type { RootIndoRoutes } from '@/base/routes/RootRoutes';
import { navigatorDefaults } from '@/elements/navigatorDefaults';
import { ComingSoonModalScreen } from '../modals/ComingSoonModalScreen';
import { useAppInstalledEvent } from '../notifications/useAppInstalledEvent';
import { useNotificationHandler } from '../notifications/useNotificationHandler';
import { lazyScreen, type PageLoaders, screensOf } from './lazyScreen';
import { NotFoundScreen } from './NotFoundScreen';
import { sharedPages } from './sharedPages';
import { TabsIndo } from './TabsIndo';

const loadWebPage = () => import('@/app/webPages/WebViewModalScreen');

setRouteLoaders({ ...sharedPages, web_view_modal: loadWebPage } satisfies PageLoaders<RootIndoRoutes>);

const pageScreens = screensOf(sharedPages);
const WebViewModalScreen = lazyScreen(loadWebPage);

const Stack = createNativeStackNavigator<RootIndoRoutes>();

const RootIndoStack = () => {
  useNotificationHandler();
  useAppInstalledEvent();

  return (
    <Stack.Navigator initialRouteName="tabs" {...navigatorDefaults}>
      <Stack.Screen name="tabs" component={TabsIndo} />
      {pageScreens.map(({ name, component }) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
      <Stack.Screen name="not_found" component={NotFoundScreen} />
      <Stack.Screen
        name="web_view_modal"
        component={WebViewModalScreen}
        options={{ presentation: 'fullScreenModal' }}
      />
      <Stack.Screen name="coming_soon_modal" component={ComingSoonModalScreen} options={{ presentation: 'modal' }} />
    </Stack.Navigator>
  );
};

export default RootIndoStack;
