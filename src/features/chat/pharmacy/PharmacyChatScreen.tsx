import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { usePharmacyChat } from '@/api/pharmacy/usePharmacyChat';
import { goBack } from '@/base/routes/navigation';
import type { PharmacyChatStackParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { PostHogScreenShot } from '@/device/capture/PostHogScreenShot';
import { ShareableScreen } from '@/device/capture/ShareableScreen';
import { CircleIcon } from '@/elements/CircleIcon';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { Heading } from '@/elements/Heading';
import { IconButton } from '@/elements/IconButton';
import { NotLoaded } from '@/elements/placeholders/NotLoaded';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { WebPage } from '@/elements/WebPage';
import type { BottomSheetRef } from '@/elements/windows/BottomSheet';
import { withSignInGuard } from '@/entries/members/withSignInGuard';
import { PharmacyDisclaimer } from '@/entries/PharmacyDisclaimer';
import { setPharmacyChatUnread } from '@/entries/pharmacyChatUnread';
import { reportError } from '@/platform/errorReports/reportError';
import { PharmacyInfoSheet } from './PharmacyInfoSheet';

/** The partner's terms are longer than the screen, but its page doesn't let them scroll. */
const SCROLLING_TERMS = 'section.panel-primary.sub-term { overflow-y: auto !important; }';

type Props = NativeStackScreenProps<PharmacyChatStackParams, 'details'>;

/** The chat page of the partner's pharmacy. Opened from a link it has no URL yet: the user has to accept the disclaimer first. */
const PharmacyChat = ({ route }: Props) => {
  const { i18n } = useI18n();
  const { top, bottom } = useSafeAreaInsets();
  const { mutateAsync: openSession, data: session, isError } = usePharmacyChat();
  const url = route.params?.url ?? session?.access_url;
  const info = useRef<BottomSheetRef>(null);
  const { run, isBusy } = useOneAtATime();
  const begin = () => run(() => openSession({ disclaimer_accepted: true }).catch(reportError));
  useEffect(() => setPharmacyChatUnread(false), []);

  const page = () => {
    if (url)
      return (
        <WebPage
          isPrivate
          goesAnywhere
          url={url}
          title={i18n.t('pharmacy_chat.header')}
          injectedStyle={SCROLLING_TERMS}
          style={styles.fill}
        />
      );
    if (isError) return <NotLoaded onRetry={begin} />;
    return <PharmacyDisclaimer isBusy={isBusy} onAccept={begin} />;
  };

  return (
    <ShareableScreen
      screenName="pharmacy_chat"
      code="pharmacy_chat"
      title={i18n.t('texts.share_pharmacy_chat_promo_text')}
      useImageTrim="half"
      variant="general"
    >
      <View style={[styles.page, { paddingTop: top + 8 }]}>
        <HeaderNavigation onPressBack={goBack} centerStyles={styles.row}>
          <View style={styles.center}>
            <Heading text={i18n.t('pharmacy_chat.header')} size="lg" weight="bold" />
            <Text text={i18n.t('pharmacy_chat.sub_header')} size="sm" variant="secondary" numberOfLines={1} />
          </View>
          <IconButton aria-label={i18n.t('buttons.about_assistant')} onPress={() => info.current?.present()}>
            <CircleIcon name="attention" variant="light" buttonSize={27} iconSize={24} />
          </IconButton>
        </HeaderNavigation>
        <View style={[styles.fill, { marginBottom: bottom + 10 }]}>{page()}</View>
        <PharmacyInfoSheet ref={info} />
        <PostHogScreenShot properties={{ screen_name: 'pharmacy_chat', screen_type: 'general' }} />
      </View>
    </ShareableScreen>
  );
};

export const PharmacyChatScreen = withSignInGuard(PharmacyChat);

const styles = StyleSheet.create({
  page: { flex: 1, gap: 12, backgroundColor: colors.fillLight },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  center: { flex: 1, alignItems: 'center' },
  fill: { flex: 1 },
});
