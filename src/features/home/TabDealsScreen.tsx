import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { itemsOf } from '@/api/itemsOf';
import { useOneSignalPageTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import type { TabsThParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { ShareableScreen } from '@/device/capture/ShareableScreen';
import { PlainList } from '@/elements/lists/PlainList';
import { OptionalPart } from '@/elements/OptionalPart';
import { Picture } from '@/elements/Picture';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { moderateScale } from '@/elements/scaling';
import { colors } from '@/elements/theme';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { ChatAiButton } from '@/entries/ChatAiButton';
import { useDiscoverListAnalytics } from '@/events/listEvents';
import { CampaignCard } from './deals/CampaignCard';
import { DiscoverPicture } from './deals/DiscoverPicture';
import { useDiscover } from './deals/useDiscover';

const SCREEN = { screen_name: 'deals', screen_type: 'deals' };

/** The tab with the shop's current campaigns. */
export const TabDealsScreen = () => {
  const { params } = useRoute<RouteProp<TabsThParams, 'tab_deals'>>();
  const navigation = useNavigation<NavigationProp<TabsThParams, 'tab_deals'>>();
  const { i18n } = useI18n();
  const discover = useDiscover();
  const { mobile_widgets, background_image, background_color } = discover.data?.data.attributes ?? {};
  const campaigns = itemsOf([mobile_widgets]).filter(({ attributes }) => attributes.packages?.data?.length);
  useScreenEvent('deals');
  useOneSignalPageTrigger('deals');
  useDiscoverListAnalytics({ highlights: mobile_widgets?.data });

  // The area behind the tab bar takes its colour from this parameter, which each press on the tab resets.
  const backgroundColor = background_color || undefined;
  const painted = params?.backgroundColor;
  useLayoutEffect(() => {
    if (painted !== backgroundColor) navigation.setParams({ backgroundColor });
  }, [painted, backgroundColor, navigation]);

  return (
    <ShareableScreen screenName="deals" variant="ecommerce" useFooterTrim="full">
      <View style={[styles.fill, { backgroundColor: backgroundColor ?? colors.fillPrimary }]}>
        <WhenLoaded
          query={discover}
          frame={(waiting) => (
            <SafeAreaViewFixed edges={['top']} style={styles.fill}>
              {waiting}
            </SafeAreaViewFixed>
          )}
        >
          {() =>
            campaigns.length > 0 ? (
              <>
                <PlainList
                  data={campaigns}
                  keyExtractor={({ id }) => id}
                  renderItem={({ item }) => (
                    <OptionalPart resetKey={item}>
                      <CampaignCard campaign={item} />
                    </OptionalPart>
                  )}
                  initialNumToRender={2}
                  showsVerticalScrollIndicator={false}
                  ListHeaderComponent={
                    <View style={styles.head}>
                      {background_image ? (
                        <Picture source={background_image} fallback={null} style={StyleSheet.absoluteFill} />
                      ) : (
                        <DiscoverPicture />
                      )}
                    </View>
                  }
                  ListFooterComponent={<View style={styles.end} />}
                />
                <ChatAiButton offset={4} question={{ message: i18n.t('prompts.ask_for_highlights') }} />
              </>
            ) : (
              <NoContentPlaceholder onPress={() => discover.refetch()} />
            )
          }
        </WhenLoaded>
      </View>
      <PostHogScreenShot properties={SCREEN} />
    </ShareableScreen>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  head: { height: moderateScale(185), pointerEvents: 'none' },
  end: { height: 4 },
});

export default TabDealsScreen;
