import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { usePharmacyChat } from '@/api/pharmacy/usePharmacyChat';
import { push } from '@/base/routes/moves';
import { useI18n } from '@/base/texts/useI18n';
import { BottomSheet, type BottomSheetRef } from '@/elements/BottomSheet';
import { Button } from '@/elements/Button';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { reportError } from '@/platform/errorReports/reportError';
import { AssistantFace } from './drawings/AssistantFace';
import { Connector } from './drawings/Connector';
import { PellivoLogo } from './drawings/PellivoLogo';

export type PharmacyChatDisclaimerSheetRef = { open: () => void; close: () => void };

/** One opening of the sheet: an answer that comes after it was closed belongs to no one. */
type Opening = { isAccepted?: boolean; url?: string };

export const PharmacyChatDisclaimerSheet = ({ ref }: { ref?: Ref<PharmacyChatDisclaimerSheetRef> }) => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<BottomSheetRef>(null);
  const opening = useRef<Opening>({});
  const { mutateAsync: startChat, isPending } = usePharmacyChat();

  const open = () => sheet.current?.present();
  const close = () => sheet.current?.dismiss();
  useImperativeHandle(ref, () => ({ open, close }), []);

  const accept = async () => {
    const mine = opening.current;
    if (mine.isAccepted) return;
    mine.isAccepted = true;
    try {
      mine.url = (await startChat({ disclaimer_accepted: true })).access_url;
    } catch (error) {
      reportError(error);
      // Nothing opens then; the entry can be pressed again.
    }
    if (mine === opening.current) close();
  };

  const afterClosing = () => {
    const { url } = opening.current;
    opening.current = {};
    if (url) push('pharmacy_chat', { screen: 'details', params: { url } });
  };

  return (
    <BottomSheet ref={sheet} onDismiss={afterClosing}>
      <View style={[styles.content, { paddingBottom: 16 + bottom }]}>
        <View style={styles.pictures}>
          <View style={styles.circle}>
            <AssistantFace size={65} />
          </View>
          <Connector />
          <View style={styles.circle}>
            <PellivoLogo size={65} />
          </View>
        </View>
        <Text
          text={i18n.t('pharmacy_chat_disclaimer.title')}
          size="lg"
          weight="bold"
          textAlign="center"
          role="heading"
        />
        <Button
          text={i18n.t('pharmacy_chat_disclaimer.button')}
          textSize="lg"
          textWeight="medium"
          loading={isPending}
          onPress={accept}
        />
      </View>
    </BottomSheet>
  );
};

const { fillLight, shadowDefault } = LightTheme.colors;

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 24, paddingTop: 46, paddingHorizontal: 16 },
  pictures: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  circle: {
    width: 85,
    height: 85,
    padding: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 43,
    backgroundColor: fillLight,
    shadowColor: shadowDefault,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.1,
    shadowRadius: 8,
    elevation: 3,
  },
});
