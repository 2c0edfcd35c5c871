import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { Loader } from '@/elements/Loader';
import { Picture } from '@/elements/Picture';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import type { Visit } from '@/elements/visit/createVisit';
import { useVisit } from '@/elements/visit/VisitProvider';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { Window } from '@/elements/windows/Window';
import { AttachmentPicture } from '../sheet/AttachmentPicture';
import type { ReportFile } from '../sheet/attachments';

type Props = {
  visible: boolean;
  report: ReportFile;
  /** Called when the window opens. It closes the window when it is done. */
  read: (visit: Visit, report: ReportFile) => Promise<unknown>;
  onClose: () => void;
};

const Reading = ({ visible, report, read, onClose }: Props) => {
  const { i18n } = useI18n();
  const visit = useVisit();
  const picture = report.mimeType.startsWith('image/') ? report.uri : undefined;

  const begin = useEffectEvent(() => read(visit, report));
  useEffect(() => {
    begin();
  }, []);

  return (
    <Window visible={visible} onClose={onClose} animation="fade" style={styles.page}>
      <View style={styles.card}>
        {picture ? <Picture source={picture} style={StyleSheet.absoluteFill} /> : <AttachmentPicture source="file" />}
      </View>
      <Loader size="large" color={colors.fillLight} />
      <Heading text={i18n.t('texts.reading_tests_results')} variant="light" textAlign="center" />
      <Text text={i18n.t('texts.reading_tests_results_description')} variant="light" textAlign="center" />
    </Window>
  );
};

/** Shown while the chat about a report is being created. */
export const ReadingModal = withWindowVisit(Reading);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 32,
    backgroundColor: colors.fillWeak,
  },
  card: { ...disc(210, 16), overflow: 'hidden', backgroundColor: colors.fillLight },
});
