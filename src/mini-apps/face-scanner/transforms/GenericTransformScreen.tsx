/*
 * Runs a photo transform from start to end inside one page frame. The step follows from the state
 * and not from a route: without a photo it is the capture, with a photo the options, and with a
 * made picture the result. One transform state, created for the user and the config, feeds both
 * the step and the frame around it.
 */
import { FlowPage } from '../generation/FlowPage';
import { ScannerTool } from '../generation/ScannerTool';
import { GenericCaptureScreen } from './GenericCaptureScreen';
import { GenericOptionSelectionScreen } from './GenericOptionSelectionScreen';
import { GenericResultScreen } from './GenericResultScreen';
import type { TransformFeatureConfig } from './transformFeature';
import { useTransformState } from './useTransformState';

type Props = { config: TransformFeatureConfig };

type FlowProps = Props & { userId: string; startAgain: () => void };

const TransformFlow = ({ userId, config, startAgain }: FlowProps) => {
  const transform = useTransformState(userId, config);
  const { photo, made, generation, isSaving, isSharing, shareFeature } = transform;

  const content = () => {
    if (!photo) return <GenericCaptureScreen config={config} onAddPhoto={transform.addPhoto} />;
    const next = { config, transform, photo, startAgain };
    return made ? <GenericResultScreen {...next} made={made} /> : <GenericOptionSelectionScreen {...next} />;
  };

  // Sharing the feature is offered before there is a photo and again once there is a result, but
  // not while the user is choosing.
  return (
    <FlowPage
      title={config.i18n.headerTitle}
      icon={config.icon}
      generation={generation}
      waiting={config.waiting}
      onShare={!photo || made ? shareFeature : undefined}
      isBusy={isSaving || isSharing}
    >
      {content()}
    </FlowPage>
  );
};

/** The page of all photo transforms: the user adds a photo, chooses an option and gets a picture. */
export const GenericTransformScreen = ({ config }: Props) => (
  <ScannerTool name={config.featureName}>
    {(userId, startAgain) => <TransformFlow userId={userId} config={config} startAgain={startAgain} />}
  </ScannerTool>
);
