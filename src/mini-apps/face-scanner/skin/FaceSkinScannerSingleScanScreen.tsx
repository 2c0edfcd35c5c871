import { FlowPage } from '../generation/FlowPage';
import { ScannerTool } from '../generation/ScannerTool';
import { LOADING_FEATURE_CONFIG } from '../loading/stages';
import { CaptureScreen } from './CaptureScreen';
import { PreviewScreen } from './PreviewScreen';
import { ResultsScreen } from './ResultsScreen';
import { ToBeResultScreen } from './ToBeResultScreen';
import { useSingleScanState } from './useSingleScanState';

type Props = { userId: string; startAgain: () => void };

const SkinScanFlow = ({ userId, startAgain }: Props) => {
  const flow = useSingleScanState(userId);
  const { photo, generation, scan, future } = flow;

  const content = () => {
    if (!photo) return <CaptureScreen onAddPhoto={flow.addPhoto} />;
    if (!scan) {
      const { isAsking } = generation;
      return <PreviewScreen photo={photo} isStarting={isAsking} onRetake={startAgain} onAnalyze={flow.handleAnalyze} />;
    }
    if (!future) return <ResultsScreen flow={flow} photo={photo} scan={scan} />;
    return <ToBeResultScreen flow={flow} photo={photo} scan={scan} future={future} />;
  };

  return (
    <FlowPage
      title="face_skin_scanner.skin_analysis"
      icon="skin-analysis.png"
      generation={generation}
      waiting={LOADING_FEATURE_CONFIG[scan ? 'futureVisualization' : 'skinAnalysis']}
      onShare={scan && (future ? flow.shareFuture : flow.shareResults)}
      isBusy={flow.isSaving}
    >
      {content()}
    </FlowPage>
  );
};

export const FaceSkinScannerSingleScanScreen = () => (
  <ScannerTool name="single_scan" page="skin_analysis">
    {(userId, startAgain) => <SkinScanFlow userId={userId} startAgain={startAgain} />}
  </ScannerTool>
);
