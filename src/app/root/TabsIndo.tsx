import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { TabsIndoParams } from '@/base/routes/params';
import { navigatorDefaults } from '@/elements/navigatorDefaults';
import { TabHomeIndoScreen } from '@/features/home/TabHomeIndoScreen';
import { withPageBoundary } from './lazyScreen';
import { TabsBackground } from './TabsBackground';

const HomeScreen = withPageBoundary(TabHomeIndoScreen);

const Tabs = createBottomTabNavigator<TabsIndoParams>();

/** One page that fills the window: the bar is never drawn. */
export const TabsIndo = () => (
  <TabsBackground>
    <Tabs.Navigator tabBar={() => null} {...navigatorDefaults}>
      <Tabs.Screen name="tab_home" component={HomeScreen} />
    </Tabs.Navigator>
  </TabsBackground>
);
