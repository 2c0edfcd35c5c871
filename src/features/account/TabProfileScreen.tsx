import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useProfileRecommendations } from '@/api/home/useProfileRecommendations';
import { useAuthSession } from '@/api/session/authSession';
import { useProfile } from '@/api/users/useProfile';
import { useOneSignalPageTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { RecommendationsVerticalFlatList } from '@/catalogue/feed/RecommendationsVerticalFlatList';
import { Listing } from '@/catalogue/Listing';
import { useProfileContactAgent } from '@/contact/useProfileContactAgent';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { ShareableScreen } from '@/device/capture/ShareableScreen';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { IconButton } from '@/elements/IconButton';
import { infiniteListProps } from '@/elements/lists/infiniteListProps';
import { usePullToRefresh } from '@/elements/lists/usePullToRefresh';
import { disc } from '@/elements/shapes';
import { colors } from '@/elements/theme';
import { useIsInFront } from '@/elements/visit/VisitProvider';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { ChatAiButton } from '@/entries/ChatAiButton';
import { withSignInGuard } from '@/entries/members/withSignInGuard';
import { useProfileListAnalytics } from '@/events/listEvents';
import { ProfileMenu } from './tab/ProfileMenu';
import { ProfileShortcuts } from './tab/ProfileShortcuts';

const POLL_EVERY_MS = 5000;

const Header = ({ name }: { name?: string }) => {
  const { i18n } = useI18n();
  return (
    <View style={styles.header}>
      <IconButton
        aria-label={i18n.t('texts.settings')}
        style={styles.settings}
        onPress={() => openRoute('profile', { screen: 'settings' })}
      >
        <Icon name="settings" size={26} />
      </IconButton>
      {name !== undefined && (
        <>
          <View style={styles.avatar}>
            <Icon name="profile" size={38} variant="brand" />
          </View>
          <Heading text={i18n.t('texts.hi_user', { name })} size="lg" textAlign="center" />
        </>
      )}
    </View>
  );
};

const TabProfile = () => {
  const { i18n } = useI18n();
  const { top } = useSafeAreaInsets();
  const isInFront = useIsInFront();
  const { data: session } = useAuthSession();
  const id = Number(session?.id) || 0;
  const profile = useProfile({ enabled: isInFront, refetchInterval: POLL_EVERY_MS, refetchIntervalInBackground: true });
  const feed = useProfileRecommendations(id);
  const more = infiniteListProps(feed);
  const agent = useProfileContactAgent();
  const refreshControl = usePullToRefresh(feed.refetch);
  useScreenEvent('profile');
  useOneSignalPageTrigger('profile');
  useProfileListAnalytics({ products: feed.data?.pages[0]?.data });

  const page = (name: string) => (
    <ShareableScreen
      screenName="profile"
      title={i18n.t('texts.share_general_promo_text')}
      useImageTrim="full"
      useFooterTrim="full"
    >
      <View style={[styles.page, { paddingTop: top }]}>
        <Listing name="feed_products" id="feed_products_profile">
          <RecommendationsVerticalFlatList
            pages={feed.data?.pages}
            {...more}
            onRetryNext={more.onRetryNext ?? more.onRetryAll}
            refreshControl={refreshControl}
            ListHeaderComponent={
              <View style={styles.top}>
                <Header name={name} />
                <ProfileShortcuts />
                <ProfileMenu />
                <Heading text={i18n.t('texts.recommendation')} size="lg" textAlign="center" />
              </View>
            }
          />
        </Listing>
        <ChatAiButton offset={4} onPress={agent.onPress} />
        <PostHogScreenShot properties={{ screen_name: 'profile', screen_type: 'profile' }} />
      </View>
    </ShareableScreen>
  );

  return (
    <WhenLoaded
      query={profile}
      frame={(waiting) => (
        <View style={[styles.page, { paddingTop: top }]}>
          <Header />
          {waiting}
        </View>
      )}
    >
      {({ data: { attributes: person } }) => page([person.first_name, person.last_name].filter(Boolean).join(' '))}
    </WhenLoaded>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillPrimary },
  top: { gap: 14, paddingBottom: 12 },
  header: { alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingTop: 8 },
  settings: { alignSelf: 'flex-end' },
  avatar: { ...disc(72), backgroundColor: colors.fillSecondary },
});

export default withSignInGuard(TabProfile);
