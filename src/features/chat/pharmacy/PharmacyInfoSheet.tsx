import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReportPharmacyProblem } from '@/api/pharmacy/useReportPharmacyProblem';
import { MEROLIN_TERMS_LINK } from '@/base/config';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { Bullet } from '@/elements/Bullet';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { PostModal } from '@/elements/inputs/PostModal';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useToast } from '@/elements/toast/useToast';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { BottomSheet, type BottomSheetRef, useCloseSheetThen } from '@/elements/windows/BottomSheet';
import { PellivoLogo } from '@/entries/drawings/PellivoLogo';
import { CornerCloseButton } from '../sheet/CornerCloseButton';

type ProblemProps = { visible: boolean; onReported: () => void; onClose: () => void };

const Problem = ({ visible, onReported, onClose }: ProblemProps) => {
  const { i18n } = useI18n();
  const { mutateAsync: report } = useReportPharmacyProblem();
  return (
    <PostModal
      visible={visible}
      title={i18n.t('texts.report_problem')}
      placeholder={i18n.t('inputs.report_problem_placeholder')}
      onPost={(message) => report({ queries: { message } })}
      onPosted={onReported}
      onClose={onClose}
    />
  );
};

const ProblemModal = withWindowVisit(Problem);

type ChoiceProps = { text: string; onPress: () => void };

const Choice = ({ text, onPress }: ChoiceProps) => {
  const closeThen = useCloseSheetThen();
  return <Button text={text} variant="secondary" textSize="lg" onPress={() => closeThen(onPress)} />;
};

/** Explains what the partner's pharmacists do, and lets users report a problem. */
export const PharmacyInfoSheet = ({ ref }: { ref: Ref<BottomSheetRef> }) => {
  const { i18n } = useI18n();
  const padding = useBottomPadding();
  const toast = useToast();
  const [isReporting, setReporting] = useState(false);

  const thank = () => {
    toast.hideAll();
    toast.show(i18n.t('texts.we_have_received_your_feedback'));
  };

  return (
    <>
      <BottomSheet ref={ref} handleComponent={null}>
        <View style={[styles.content, padding]}>
          <View style={styles.logo}>
            <PellivoLogo size={80} />
          </View>
          <Heading text={i18n.t('pharmacy_chat.title')} textAlign="center" />
          <View style={styles.box}>
            <Text text={i18n.t('pharmacy_chat.list_info')} variant="weak" />
          </View>
          <View>
            {(['pharmacy_chat.point_1', 'pharmacy_chat.point_2', 'pharmacy_chat.point_3'] as const).map((key) => (
              <Bullet key={key} text={i18n.t(key)} />
            ))}
          </View>
          <Choice
            text={i18n.t('pharmacy_chat.read_policy')}
            onPress={() => openRoute('web_view_modal', { url: MEROLIN_TERMS_LINK })}
          />
          <Choice text={i18n.t('pharmacy_chat.report_problem_btn')} onPress={() => setReporting(true)} />
          <CornerCloseButton />
        </View>
      </BottomSheet>
      <ProblemModal visible={isReporting} onReported={thank} onClose={() => setReporting(false)} />
    </>
  );
};

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 16, paddingHorizontal: 24 },
  logo: { alignItems: 'center' },
  box: { padding: 12, borderRadius: 12, backgroundColor: colors.fillPrimary },
});
