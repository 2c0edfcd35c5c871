import { type Ref, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReportPharmacyProblem } from '@/api/pharmacy/useReportPharmacyProblem';
import { MEROLIN_TERMS_LINK } from '@/base/config';
import { open } from '@/base/routes/moves';
import { useI18n } from '@/base/texts/useI18n';
import { BottomSheet, type BottomSheetRef } from '@/elements/BottomSheet';
import { Button } from '@/elements/Button';
import { PostModal } from '@/elements/inputs/PostModal';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { useToast } from '@/elements/useToast';
import { PellivoLogo } from '@/entries/drawings/PellivoLogo';

type Props = { ref: Ref<BottomSheetRef>; onClose?: () => void };

/** What the partner's pharmacists do, and how to complain. */
export const PharmacyInfoSheet = ({ ref, onClose }: Props) => {
  const { i18n } = useI18n();
  const padding = useBottomPadding();
  const toast = useToast();
  const sheet = useRef<BottomSheetRef>(null);
  const { mutateAsync: report } = useReportPharmacyProblem();
  /** What comes once the sheet has gone. */
  const next = useRef<() => void>(undefined);
  const [isReporting, setReporting] = useState(false);
  /** Each report has a form of its own. */
  const [reports, setReports] = useState(0);

  const leaveFor = (act: () => void) => () => {
    next.current = act;
    sheet.current?.dismiss();
  };
  const finish = () => {
    const act = next.current;
    next.current = undefined;
    onClose?.();
    act?.();
  };
  const startReport = () => {
    setReports((count) => count + 1);
    setReporting(true);
  };
  const send = async (message: string) => {
    const { status } = await report({ queries: { message } });
    if (status !== 'ok') return;
    setReporting(false);
    toast.hideAll();
    toast.show(i18n.t('texts.we_have_received_your_feedback'));
  };

  const hold = (handle: BottomSheetRef | null) => {
    sheet.current = handle;
    if (typeof ref === 'function') return ref(handle);
    if (ref) ref.current = handle;
  };

  return (
    <>
      <BottomSheet ref={hold} onDismiss={finish}>
        <View style={[styles.content, padding]}>
          <View style={styles.logo}>
            <PellivoLogo size={80} />
          </View>
          <Text text={i18n.t('pharmacy_chat.title')} size="xl" weight="semibold" textAlign="center" role="heading" />
          <View style={styles.box}>
            <Text text={i18n.t('pharmacy_chat.list_info')} variant="weak" />
          </View>
          <View>
            {(['pharmacy_chat.point_1', 'pharmacy_chat.point_2', 'pharmacy_chat.point_3'] as const).map((key) => (
              <Text key={key} text={` •  ${i18n.t(key)}`} />
            ))}
          </View>
          <Button
            text={i18n.t('pharmacy_chat.read_policy')}
            variant="secondary"
            textSize="lg"
            textWeight="medium"
            onPress={leaveFor(() => open('web_view_modal', { url: MEROLIN_TERMS_LINK }))}
          />
          <Button
            text={i18n.t('pharmacy_chat.report_problem_btn')}
            variant="secondary"
            textSize="lg"
            textWeight="medium"
            onPress={leaveFor(startReport)}
          />
        </View>
      </BottomSheet>
      {reports > 0 && (
        <PostModal
          key={reports}
          visible={isReporting}
          title={i18n.t('texts.report_problem')}
          placeholder={i18n.t('inputs.report_problem_placeholder')}
          request="reportPharmacyProblem"
          onPost={send}
          onClose={() => setReporting(false)}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 16, paddingHorizontal: 24 },
  logo: { alignItems: 'center' },
  box: { padding: 12, borderRadius: 12, backgroundColor: LightTheme.colors.fillPrimary },
});
