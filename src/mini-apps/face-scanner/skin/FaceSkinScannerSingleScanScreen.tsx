import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import type { ShareableScreenRef } from '@/device/capture/ShareableScreen';
import { LightTheme } from '@/elements/theme';
import { ToolPage } from '@/health/ToolPage';
import { FaceSkinScannerHeaderNavigation } from '../FaceSkinScannerHeaderNavigation';
import { BusyOverlay } from '../generation/BusyOverlay';
import { Tries } from '../generation/Tries';
import { FaceSkinScannerTransformLoading } from '../loading/FaceSkinScannerTransformLoading';
import { LOADING_FEATURE_CONFIG } from '../loading/stages';
import { CaptureScreen } from './CaptureScreen';
import { PreviewScreen } from './PreviewScreen';
import { ResultsScreen } from './ResultsScreen';
import { ToBeResultScreen } from './ToBeResultScreen';
import { useSkinScan } from './useSkinScan';

type Props = { userId: string; startAgain: () => void; closeShareSheet: () => void };

const SkinScanFlow = ({ userId, startAgain, closeShareSheet }: Props) => {
  const flow = useSkinScan(userId);
  const { photo, progress, isAsking, scan, future, isSaving } = flow;

  if (photo && progress !== undefined) {
    return (
      <FaceSkinScannerTransformLoading
        waiting={LOADING_FEATURE_CONFIG[scan ? 'futureVisualization' : 'skinAnalysis']}
        progress={progress}
        primaryImageUri={photo}
      />
    );
  }

  const content = () => {
    if (!photo) return <CaptureScreen onTakePhoto={flow.takePhoto} onSelectFromGallery={flow.pickPhoto} />;
    if (!scan) {
      return <PreviewScreen photo={photo} isStarting={isAsking} onRetake={startAgain} onAnalyze={flow.analyse} />;
    }
    if (!future) return <ResultsScreen flow={flow} photo={photo} scan={scan} />;
    return (
      <ToBeResultScreen flow={flow} photo={photo} scan={scan} future={future} onCloseComparison={closeShareSheet} />
    );
  };

  return (
    <View style={styles.page}>
      <FaceSkinScannerHeaderNavigation
        titleKey="face_skin_scanner.skin_analysis"
        iconUrl={`${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/skin-analysis.png`}
        showSettingsButton={false}
        showShareButton={Boolean(scan)}
        onPressShare={future ? flow.shareFuture : flow.shareResults}
        skipShareEvent
      />
      {content()}
      {isSaving && <BusyOverlay />}
    </View>
  );
};

export const FaceSkinScannerSingleScanScreen = () => {
  const page = useRef<ShareableScreenRef>(null);
  useEffect(() => {
    captureAnalyticsEvent('face_skin_scanner_single_scan_view');
  }, []);

  return (
    <ToolPage ref={page} tool="face_skin_scanner" page="skin_analysis">
      {(userId) => (
        <Tries>
          {(startAgain) => (
            <SkinScanFlow userId={userId} startAgain={startAgain} closeShareSheet={() => page.current?.closeSheet()} />
          )}
        </Tries>
      )}
    </ToolPage>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: LightTheme.colors.fillPrimary } });
