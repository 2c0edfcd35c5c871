import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { canGoBack, goBack, openRoute } from '@/base/routes/navigation';
import type { RootRoutes } from '@/base/routes/RootRoutes';
import { useI18n } from '@/base/texts/useI18n';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { WebPage } from '@/elements/WebPage';
import { ChatAiButton } from '@/entries/ChatAiButton';
import { parseHttpUrl } from '@/platform/webPage/parseHttpUrl';
import { SITE_STYLE } from './siteStyle';
import { WebViewModalHeader } from './WebViewModalHeader';

const SCREEN = { screen_name: 'web_view', screen_type: 'web_view' };

/** Shows a web page over the current screen, without the website's own header and footer. */
const WebViewModalScreen = () => {
  const { i18n } = useI18n();
  const { top } = useSafeAreaInsets();
  const { params } = useRoute<RouteProp<RootRoutes, 'web_view_modal'>>();
  const { chat_type = '', chat_message = '', full_screen = false } = params ?? {};
  const url = parseHttpUrl(params?.url);

  useScreenEvent('web_view');
  useOneSignalPageValueTrigger('web_view');

  const askAboutArticle = () => {
    if (chat_type !== 'article') return;
    if (canGoBack()) goBack();
    openRoute('chat', {
      screen: 'details',
      params: {
        context: { type: 'article', data: { name: chat_message } },
        message: i18n.t('prompts.ask_for_article', { name: chat_message }),
      },
    });
  };

  return (
    <SafeAreaViewFixed edges={['top']} style={styles.screen}>
      <PostHogScreenShot properties={SCREEN} />
      <WebViewModalHeader onPressClose={goBack} top={full_screen ? top + 18 : top} />
      {url && <WebPage url={url} title={chat_message} injectedStyle={SITE_STYLE} style={styles.page} />}
      {url && chat_type !== '' && <ChatAiButton offset={12} onPress={askAboutArticle} />}
    </SafeAreaViewFixed>
  );
};

export default WebViewModalScreen;

const styles = StyleSheet.create({ screen: { flex: 1 }, page: { flex: 1 } });
