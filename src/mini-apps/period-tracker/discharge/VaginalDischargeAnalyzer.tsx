import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import type { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { ToolSheet } from '@/mini-app-shared/ToolSheet';
import { useSave } from '@/mini-app-shared/useSave';
import { reportError } from '@/platform/errorReports/reportError';
import { pausePresses } from '@/platform/gestures/pressPause';
import { requestPermission } from '@/platform/permissions/permissions';
import { TrackerDrawing } from '../TrackerDrawing';
import { AnalyzingOverlay } from './AnalyzingOverlay';
import { DischargeAnalysisResultView } from './DischargeAnalysisResultView';
import { DischargeCamera } from './DischargeCamera';
import { PhotoChoice } from './PhotoChoice';
import type { DischargeReport } from './parseReport';
import { RuvoHeader } from './RuvoHeader';
import { trackDischargeAnalyzer } from './trackDischargeAnalyzer';
import { useDischargePhoto } from './useDischargePhoto';
import { useDischargeReport } from './useDischargeReport';

type Props = {
  visible: boolean;
  userId: string;
  onRefreshEntries: () => Promise<unknown>;
  /** Closes the analyzer, and opens the AI assistant. */
  onChatWithGynecologist: () => void;
  onClose: () => void;
};

const Analyzer = ({ visible, userId, onRefreshEntries, onChatWithGynecologist, onClose }: Props) => {
  const { t } = useI18n('period_tracker');
  const photos = useDischargePhoto();
  const { photo } = photos;
  const [report, setReport] = useState<DischargeReport>();
  const askForReport = useDischargeReport(userId);
  const { save, isSaving: isAnalyzing } = useSave(t('discharge_analyzer.analysis_failed'));
  const page = useRef<ScrollView>(null);

  useEffect(() => {
    trackDischargeAnalyzer();
    // Without this permission the user can still choose a photo from the gallery.
    requestPermission('camera').catch(reportError);
  }, []);

  // Each step has different buttons in the same places, which a double tap must not press.
  const step = report ? 'report' : photo ? 'preview' : 'choose';
  useLayoutEffect(() => {
    pausePresses();
    page.current?.scrollTo({ y: 0, animated: false });
  }, [step]);

  const submit = (upload: string) =>
    save(async () => {
      trackDischargeAnalyzer('_submit_for_analysis_button_click');
      trackDischargeAnalyzer('_analyzing_photo_in_progress');
      const written = await askForReport(upload);
      setReport(written);
      trackDischargeAnalyzer('_photo_analyzed_report_ready', { risk_level: written.riskLevel });
      await onRefreshEntries();
    });

  const askRuvo = () => {
    trackDischargeAnalyzer('_photo_analyzed_report_ready_view_ask_ruvo_ai_button_click');
    onChatWithGynecologist();
  };

  return (
    <ToolSheet
      ref={page}
      visible={visible}
      header={
        <RuvoHeader title={t(`discharge_analyzer.${report ? 'report_title' : 'title'}`)}>
          <TrackerDrawing name="analyzeDischarge" size={moderateScale(32)} />
        </RuvoHeader>
      }
      onClose={onClose}
    >
      {report ? (
        <DischargeAnalysisResultView {...report} imageUri={photo?.preview} onChatPress={askRuvo} />
      ) : (
        <PhotoChoice {...photos} onSubmit={submit} />
      )}
      <DischargeCamera visible={visible && photos.isCameraShown} onClose={photos.closeCamera} onPhoto={photos.attach} />
      <AnalyzingOverlay visible={visible && isAnalyzing} />
    </ToolSheet>
  );
};

/** Has a photo of discharge analysed by the service, which also stores its report as an entry. */
export const VaginalDischargeAnalyzer = withWindowVisit(Analyzer);
