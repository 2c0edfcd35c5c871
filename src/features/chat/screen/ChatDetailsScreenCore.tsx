import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import type { ChatRouteParams, ChatStackParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { ShareableScreen } from '@/device/capture/ShareableScreen';
import { Loader } from '@/elements/Loader';
import { NotLoaded } from '@/elements/placeholders/NotLoaded';
import { colors } from '@/elements/theme';
import { useIsInFront } from '@/elements/visit/VisitProvider';
import { clearBadge } from '@/entries/chatBadge';
import { reportError } from '@/platform/errorReports/reportError';
import { type ChatConfig, ChatConfigProvider } from '../apps/ChatConfig';
import { ChatHeaderNavigation } from '../header/ChatHeaderNavigation';
import { useChatChannel } from '../session/useChatChannel';
import { OpenChat } from './OpenChat';
import { useSendGivenFile } from './useSendGivenFile';

/** A question from a link may be URI-encoded. One that can't be decoded stays as it is. */
const decode = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch (error) {
    reportError(error, { unless: 'URIError' });
    return text;
  }
};

type Props = NativeStackScreenProps<ChatStackParams> & { config: ChatConfig };

/** The chat page of the main assistant, a specialist or a report. */
export const ChatDetailsScreenCore = ({ route, navigation, config }: Props) => {
  const { i18n } = useI18n();
  const given: ChatRouteParams = route.params ?? {};
  const sendGivenFile = useSendGivenFile(config, given, navigation.setParams);
  const { opened, retry } = useChatChannel(config, given.channel_url, sendGivenFile);
  const [startText] = useState(() => decode(given.message ?? ''));
  const name = `chat_${config.id}`;
  useScreenEvent('chat');
  useOneSignalPageValueTrigger('chat');
  const isInFront = useIsInFront();
  // Cleared again at the end: answers that arrive while the chat is open have been read.
  useEffect(() => {
    if (!isInFront) return;
    clearBadge();
    return clearBadge;
  }, [isInFront]);

  return (
    <ChatConfigProvider value={config}>
      <ShareableScreen
        screenName={name}
        code={config.id === 'ehr' ? 'report_analyzer' : 'ai_assistant'}
        title={i18n.t('texts.share_ai_chat_promo_text')}
        useImageTrim="half"
        variant="mini_app"
      >
        <View style={styles.page}>
          <ChatHeaderNavigation config={config} />
          {opened ? (
            <OpenChat
              key={opened.conversation.url}
              {...opened}
              startText={startText}
              given={given}
              onTaken={navigation.setParams}
            />
          ) : retry ? (
            <NotLoaded onRetry={retry} />
          ) : (
            <Loader size="large" style={styles.loader} />
          )}
        </View>
        {opened && <PostHogScreenShot properties={{ screen_name: name, screen_type: 'chat' }} />}
      </ShareableScreen>
    </ChatConfigProvider>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillLight },
  loader: { flex: 1, justifyContent: 'center' },
});
