import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { TabsIndoParams } from '@/base/routes/params';
import { eachPage } from '@/elements/eachPage';
import { TabHomeIndoScreen } from '@/features/home/TabHomeIndoScreen';
import { guarded } from './screen';
import { TabsBackground } from './TabsBackground';

const HomeScreen = guarded(TabHomeIndoScreen);

const Tabs = createBottomTabNavigator<TabsIndoParams>();

/** One page that fills the window: the bar is never drawn. */
export const TabsIndo = () => (
  <TabsBackground>
    <Tabs.Navigator tabBar={() => null} {...eachPage}>
      <Tabs.Screen name="tab_home" component={HomeScreen} />
    </Tabs.Navigator>
  </TabsBackground>
);
