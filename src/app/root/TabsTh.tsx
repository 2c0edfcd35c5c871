import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DEVICE_WIDTH } from '@/base/config';
import { returnTo } from '@/base/routes/navigation';
import type { TabsThParams } from '@/base/routes/params';
import { whenNavigationReady } from '@/base/routes/whenNavigationReady';
import type { TextKey } from '@/base/texts/table';
import { useI18n } from '@/base/texts/useI18n';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { ErrorBoundary } from '@/elements/ErrorBoundary';
import { haptics } from '@/elements/haptics';
import { heavyShadow } from '@/elements/heavyShadow';
import { Icon } from '@/elements/Icon';
import type { IconName } from '@/elements/iconNames';
import { navigatorDefaults } from '@/elements/navigatorDefaults';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { AiToolsSheetHost } from '@/features/home/aiTools/AiToolsSheetHost';
import { TabHomeScreen } from '@/features/home/TabHomeScreen';
import { lazyScreen, withPageBoundary } from './lazyScreen';
import { TabsBackground } from './TabsBackground';
import { type PressedTab, useTabPresses } from './useTabPresses';

type Tab = keyof TabsThParams;

const TABS: Record<Tab, { icon: IconName; size: number; label: TextKey }> = {
  tab_home: { icon: 'home', size: 24, label: 'buttons.homepage' },
  tab_categories: { icon: 'category', size: 24, label: 'buttons.browse' },
  tab_deals: { icon: 'deals', size: 24, label: 'buttons.deals' },
  tab_chat: { icon: 'chatRuvo', size: 28, label: 'buttons.chat' },
  tab_profile: { icon: 'profile', size: 24, label: 'buttons.profile' },
  tab_ai_tools: { icon: 'aiTools', size: 24, label: 'buttons.ai_tools' },
};

const TabBar = ({ state, navigation }: BottomTabBarProps) => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const presses = useTabPresses();

  return (
    <View style={[styles.bar, { paddingBottom: bottom }]} role="tablist">
      {state.routes.map((route, index) => {
        const tab = route.name as Tab;
        const { icon, size, label } = TABS[tab];
        const isFocused = index === state.index;

        const press = () => {
          const own = presses[tab];
          if (own) return own();
          haptics.softTap();
          navigation.navigate(tab);
        };

        return (
          <Pressable
            key={route.key}
            role="tab"
            aria-selected={isFocused}
            aria-label={i18n.t(label)}
            style={dimWhenPressed(styles.tab)}
            onPress={press}
          >
            <View style={styles.icon}>
              <Icon name={icon} size={size} variant={isFocused ? 'brand' : 'inactive'} />
            </View>
            <Text
              text={i18n.t(label)}
              size="xxss"
              variant={isFocused ? 'brand' : 'secondary'}
              weight={isFocused ? 'semibold' : 'regular'}
              textAlign="center"
              numberOfLines={1}
              adjustsFontSizeToFit
              minimumFontScale={0.8}
            />
          </Pressable>
        );
      })}
    </View>
  );
};

/** The page of a tab that only runs an action. If a link leads here, the home page opens and the action runs. */
const pressOnly = (tab: PressedTab) => () => {
  const isFocused = useIsFocused();
  const presses = useTabPresses();
  const act = useEffectEvent(() => {
    returnTo('tabs', { screen: 'tab_home' });
    presses[tab]();
  });
  useEffect(() => {
    if (isFocused) whenNavigationReady(() => act());
  }, [isFocused]);
  return null;
};

const HomeScreen = withPageBoundary(TabHomeScreen);
const TabCategoriesScreen = lazyScreen(() => import('@/features/home/TabCategoriesScreen'));
const TabDealsScreen = lazyScreen(() => import('@/features/home/TabDealsScreen'));
const TabChatScreen = pressOnly('tab_chat');
const TabProfileScreen = lazyScreen(() => import('@/features/account/TabProfileScreen'));
const TabAiToolsScreen = pressOnly('tab_ai_tools');

const Tabs = createBottomTabNavigator<TabsThParams>();

export const TabsTh = () => (
  <TabsBackground>
    {/* If this sheet fails, the tabs still work. */}
    <ErrorBoundary renderFallback={() => null}>
      <AiToolsSheetHost />
    </ErrorBoundary>
    <Tabs.Navigator
      initialRouteName="tab_home"
      tabBar={(props) => <TabBar {...props} />}
      {...navigatorDefaults}
      screenOptions={{ ...navigatorDefaults.screenOptions, sceneStyle: styles.scene }}
    >
      <Tabs.Screen name="tab_home" component={HomeScreen} />
      <Tabs.Screen name="tab_categories" component={TabCategoriesScreen} />
      <Tabs.Screen name="tab_deals" component={TabDealsScreen} />
      <Tabs.Screen name="tab_chat" component={TabChatScreen} />
      <Tabs.Screen name="tab_profile" component={TabProfileScreen} />
      <Tabs.Screen name="tab_ai_tools" component={TabAiToolsScreen} />
    </Tabs.Navigator>
  </TabsBackground>
);

const styles = StyleSheet.create({
  scene: { flex: 1, backgroundColor: 'transparent' },
  bar: {
    flexDirection: 'row',
    paddingTop: 12,
    backgroundColor: colors.fillLight,
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    ...heavyShadow({ blur: 14, y: 1 }),
  },
  tab: { width: DEVICE_WIDTH / 6, alignItems: 'center', gap: 2, paddingBottom: 8 },
  icon: { height: 28, justifyContent: 'center' },
});
