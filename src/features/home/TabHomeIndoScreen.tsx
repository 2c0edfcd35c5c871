import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { TabsIndoParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { ShareableScreen } from '@/device/capture/ShareableScreen';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { Heading } from '@/elements/Heading';
import { Logo } from '@/elements/pictures/Logo';
import { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { colors } from '@/elements/theme';
import { HomeScreenOnFocus } from './HomeScreenOnFocus';
import { HomeServices } from './indo/HomeServices';
import { ToolGrid } from './indo/ToolGrid';
import { useUrlBrowser } from './useUrlBrowser';

/** Scrolled further than this, the first row of tools is out of sight. */
const FIRST_ROW_GONE = moderateScale(72) + 130;

/** The home of the app without a shop: health tools, AI doctors and services on WhatsApp. */
export const TabHomeIndoScreen = ({ route }: BottomTabScreenProps<TabsIndoParams, 'tab_home'>) => {
  const { i18n } = useI18n();
  const { top } = useSafeAreaInsets();
  const [isTopSeen, setTopSeen] = useState(true);
  useUrlBrowser(route.params?.url ?? '');
  return (
    <ShareableScreen screenName="home" variant="ecommerce" useFooterTrim="full" useImageTrim="half">
      <View style={[styles.screen, { paddingTop: top }]}>
        <HeaderNavigation style={styles.header} centerStyles={styles.logo}>
          <Logo width={moderateScale(112, 1)} height={moderateScale(24.78, 1)} />
        </HeaderNavigation>
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
          scrollEventThrottle={100}
          onScroll={({ nativeEvent }) => setTopSeen(nativeEvent.contentOffset.y < FIRST_ROW_GONE)}
        >
          <Heading
            text={i18n.t('texts.start_taking_care_about_yourself')}
            size="base"
            font="secondary"
            style={styles.hero}
          />
          <ToolGrid isSeen={isTopSeen} />
          <HomeServices />
        </ScrollView>
        <HomeScreenOnFocus />
      </View>
    </ShareableScreen>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.fillLight },
  header: { minHeight: moderateScale(39), paddingTop: 4, paddingBottom: 0, overflow: 'hidden' },
  logo: { alignItems: 'center' },
  content: { paddingBottom: 32 },
  hero: {
    marginTop: 12,
    marginBottom: 28,
    marginHorizontal: 16,
    fontSize: moderateScale(30),
    lineHeight: moderateScale(36),
  },
});
