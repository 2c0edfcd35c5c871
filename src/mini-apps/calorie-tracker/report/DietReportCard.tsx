import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { AssistantFace } from '@/entries/drawings/AssistantFace';
import { DietReportSheet } from './DietReportSheet';
import { type ReportSubject, useDietReport } from './useDietReport';

type Props = ReportSubject & {
  userId: string;
  /** The data for the report has been loaded, or couldn't be. */
  isReady: boolean;
};

/** Offers a report on the user's diet, written by the AI assistant. */
export const DietReportCard = ({ userId, isReady, ...subject }: Props) => {
  const { t } = useI18n('calories');
  const { report, isOpen, close, generate, isWriting, isReading } = useDietReport(userId, subject);
  const isBusy = isWriting || isReading || !isReady;
  return (
    <View style={styles.card}>
      <Heading text={t('report.offer')} size="lg" weight="bold" />
      <View style={styles.assistant}>
        <AssistantFace size={28} />
        <Text text={t('report.powered')} size="lg" weight="bold" variant="brand" />
      </View>
      <Text text={t('report.click')} size="sm" />
      <Text text={t('report.duration')} size="xs" variant="secondary" />
      <Button
        text={t(isWriting ? 'report.generating' : 'report.generate')}
        size="lg"
        fullWidth={false}
        disabled={isBusy}
        loading={isBusy}
        style={styles.button}
        onPress={generate}
      />
      <Text text={t('report.notice')} size="xss" variant="secondary" textAlign="center" />
      <DietReportSheet visible={isOpen} report={report} onClose={close} />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: 10, marginTop: 20, padding: 16, borderWidth: 1, borderRadius: 16, borderColor: colors.borderDefault },
  assistant: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  button: { alignSelf: 'center' },
});
