import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { getErrorDescription } from '@/api/client/getErrorDescription';
import { useI18n } from '@/base/texts/useI18n';
import { ScrollView } from '@/elements/ScrollView';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { PageWindow } from '@/elements/windows/PageWindow';
import { AirLoading } from '../AirLoading';
import type { AirReading } from '../api/airQualityApiClient';
import { useAirReport } from '../api/airQueries';
import { LoadFailure } from '../LoadFailure';
import { toNullableProperties, trackAirQuality, useEventProperties } from '../trackAirQuality';
import { useAskAssistant } from '../useAskAssistant';
import { ReportText } from './ReportText';
import { toReportRequest } from './toReportRequest';

type Props = {
  visible: boolean;
  aqi: number;
  air: AirReading;
  place: string;
  onClose: () => void;
};

/** A report about the current air, written by the AI assistant. */
export const AirReportModal = ({ visible, aqi, air, place, onClose }: Props) => {
  const { t, lang } = useI18n('aqi');
  const properties = useEventProperties();
  const bottom = useBottomPadding();
  const askAssistant = useAskAssistant();
  const report = useAirReport(toReportRequest(aqi, air, place, lang), visible);
  const text = report.data?.recommendations;
  const isWriting = visible && report.isFetching && !report.data;
  const shown = visible && !isWriting && !report.isError ? text : undefined;

  const trackReport = useEffectEvent((event: string) =>
    trackAirQuality(`ai_air_quality_report_${event}`, toNullableProperties(properties)),
  );
  useEffect(() => {
    if (isWriting) trackReport('generation_in_progress');
  }, [isWriting]);
  useEffect(() => {
    if (!shown) return;
    trackReport('generation_success');
    trackReport('view');
  }, [shown]);

  const ask = () => {
    trackReport('ask_ruvo_ai_health_assistant_button_click');
    onClose();
    askAssistant();
  };

  const content = () => {
    if (isWriting) return <AirLoading title={t('report_loading')} text={t('report_loading_text')} />;
    if (report.isError)
      return (
        <LoadFailure
          title={t('report_error')}
          text={getErrorDescription(report.error) ?? t('report_error_text')}
          onRetry={() => report.refetch()}
        />
      );
    return text ? <ReportText text={text} aqi={aqi} air={air} place={place} onAsk={ask} /> : null;
  };

  return (
    <PageWindow visible={visible} title={t('report_title')} onClose={onClose}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.content, bottom]}>
        {content()}
      </ScrollView>
    </PageWindow>
  );
};

const styles = StyleSheet.create({ content: { flexGrow: 1, padding: 16 } });
