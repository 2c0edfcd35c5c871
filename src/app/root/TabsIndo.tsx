import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { TabsIndoParams } from '@/base/routes/params';
import { navigatorDefaults } from '@/elements/navigatorDefaults';
import { TabHomeIndoScreen } from '@/features/home/TabHomeIndoScreen';
import { withPageBoundary } from './lazyScreen';
import { TabsBackground } from './TabsBackground';

const HomeScreen = withPageBoundary(TabHomeIndoScreen);

const Tabs = createBottomTabNavigator<TabsIndoParams>();

/** The only tab fills the window, so there is no tab bar. */
export const TabsIndo = () => (
  <TabsBackground>
    <Tabs.Navigator tabBar={() => null} {...navigatorDefaults}>
      <Tabs.Screen name="tab_home" component={HomeScreen} />
    </Tabs.Navigator>
  </TabsBackground>
);
