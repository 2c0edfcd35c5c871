import { StyleSheet } from 'react-native';
import { itemsOf } from '@/api/itemsOf';
import { useOneSignalPageTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { useI18n } from '@/base/texts/useI18n';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { ShareableScreen } from '@/device/capture/ShareableScreen';
import { ResultsSky } from '@/elements/pictures/ResultsSky';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { moderateScale } from '@/elements/scaling';
import { colors } from '@/elements/theme';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { CategoriesHeaderNavigation } from '@/entries/CategoriesHeaderNavigation';
import { ChatAiButton } from '@/entries/ChatAiButton';
import { CategoriesMenu } from './categories/CategoriesMenu';
import { useCategories } from './categories/useCategories';

const SCREEN = { screen_name: 'categories', screen_type: 'categories' };

/** The tab with all of the shop's categories. */
export const TabCategoriesScreen = () => {
  const { i18n } = useI18n();
  const categories = useCategories();
  useScreenEvent('categories');
  useOneSignalPageTrigger('categories');

  return (
    <ShareableScreen screenName="categories" variant="ecommerce" useFooterTrim="full">
      <SafeAreaViewFixed edges={['top']} style={styles.page}>
        <ResultsSky height={moderateScale(174)} />
        <CategoriesHeaderNavigation style={styles.header} buttonStyles={styles.buttons} />
        <WhenLoaded query={categories}>
          {(answer) => (
            <>
              <CategoriesMenu entries={itemsOf([answer])} />
              <ChatAiButton offset={4} question={{ message: i18n.t('prompts.ask_for_categories') }} />
            </>
          )}
        </WhenLoaded>
      </SafeAreaViewFixed>
      <PostHogScreenShot properties={SCREEN} />
    </ShareableScreen>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  header: { marginBottom: moderateScale(8) },
  buttons: { gap: moderateScale(14, 1) },
});

export default TabCategoriesScreen;
