import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { refetchHome } from '@/api/home/useHome';
import type { TabsThParams } from '@/base/routes/params';
import { RecommendationsVerticalFlatList } from '@/catalogue/feed/RecommendationsVerticalFlatList';
import { Listing } from '@/catalogue/Listing';
import { ShareableScreen } from '@/device/capture/ShareableScreen';
import { infiniteListProps } from '@/elements/lists/infiniteListProps';
import { useOnFocus } from '@/elements/visit/useOnFocus';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { useHomeListAnalytics } from '@/events/listEvents';
import { reportError } from '@/platform/errorReports/reportError';
import { HomeScreenOnFocus } from './HomeScreenOnFocus';
import { HomeSections } from './HomeSections';
import { HomeHeaderNavigation } from './header/HomeHeaderNavigation';
import { SplashModal } from './splash/SplashModal';
import { useMainSplash } from './splash/useMainSplash';
import { useHomeScreen } from './useHomeScreen';
import { useUrlBrowser } from './useUrlBrowser';

/** The home tab: the shop's own sections above an endless feed. */
export const TabHomeScreen = ({ route }: BottomTabScreenProps<TabsThParams, 'tab_home'>) => {
  const { top } = useSafeAreaInsets();
  useUrlBrowser(route.params?.url ?? '');
  const { home, first, screen } = useHomeScreen();
  // Apps stay open for days: the home is refreshed whenever the user comes back to it.
  useOnFocus(() => refetchHome().catch(reportError));
  const { data, isError } = home;

  useHomeListAnalytics({ home_screen: first?.meta?.app_home_screen, recommendations: first?.data });

  const main = useMainSplash(screen?.splash_screens, Boolean(data));

  return (
    <ShareableScreen screenName="home" variant="ecommerce" useFooterTrim="full">
      <View style={styles.screen}>
        <HomeHeaderNavigation style={{ paddingTop: top }} />
        <WhenLoaded query={home}>
          {() =>
            main.isPending ? null : (
              <Listing name="feed_products" id="feed_products_home">
                <RecommendationsVerticalFlatList
                  pages={data?.pages}
                  {...infiniteListProps(home)}
                  onEndReachedThreshold={1}
                  ListHeaderComponent={<HomeSections screen={screen} />}
                  styleColumnWrapper={styles.feedRow}
                  styleList={styles.feed}
                />
              </Listing>
            )
          }
        </WhenLoaded>
        {(data || isError) && !main.isPending && !main.showing && <HomeScreenOnFocus />}
        {main.showing && <SplashModal showing={main.showing} onOpen={main.open} onClose={main.close} />}
      </View>
    </ShareableScreen>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  feedRow: { paddingHorizontal: 12 },
  feed: { paddingBottom: 16 },
});
