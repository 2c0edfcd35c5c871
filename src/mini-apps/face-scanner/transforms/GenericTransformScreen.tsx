import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { LightTheme } from '@/elements/theme';
import { ToolPage } from '@/health/ToolPage';
import { FaceSkinScannerHeaderNavigation } from '../FaceSkinScannerHeaderNavigation';
import { BusyOverlay } from '../generation/BusyOverlay';
import { Tries } from '../generation/Tries';
import { FaceSkinScannerTransformLoading } from '../loading/FaceSkinScannerTransformLoading';
import { GenericCaptureScreen } from './GenericCaptureScreen';
import { GenericOptionSelectionScreen } from './GenericOptionSelectionScreen';
import { GenericResultScreen } from './GenericResultScreen';
import type { TransformFeature } from './transformFeature';
import { useTransform } from './useTransform';

type Props = { config: TransformFeature };

type FlowProps = Props & { userId: string; startAgain: () => void };

const TransformFlow = ({ userId, config, startAgain }: FlowProps) => {
  const transform = useTransform(userId, config);
  const { photo, made, progress, isSaving, isSharing, shareFeature } = transform;

  if (photo && progress !== undefined) {
    return <FaceSkinScannerTransformLoading waiting={config.waiting} progress={progress} primaryImageUri={photo} />;
  }

  const content = () => {
    if (!photo) return <GenericCaptureScreen config={config} transform={transform} />;
    const next = { config, transform, photo, startAgain };
    return made ? <GenericResultScreen {...next} made={made} /> : <GenericOptionSelectionScreen {...next} />;
  };

  return (
    <View style={styles.page}>
      <FaceSkinScannerHeaderNavigation
        titleKey={config.i18n.headerTitle}
        iconUrl={`${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/${config.icon}`}
        showSettingsButton={false}
        showShareButton={!photo || Boolean(made)}
        onPressShare={shareFeature}
        skipShareEvent
      />
      {content()}
      {(isSaving || isSharing) && <BusyOverlay />}
    </View>
  );
};

/** The page of each of the nine photo transforms: a photo, an option, a picture. */
export const GenericTransformScreen = ({ config }: Props) => {
  const { featureName } = config;
  useEffect(() => {
    captureAnalyticsEvent(`face_skin_scanner_${featureName}_view`);
  }, [featureName]);

  return (
    <ToolPage tool="face_skin_scanner" page={featureName}>
      {(userId) => (
        <Tries>{(startAgain) => <TransformFlow userId={userId} config={config} startAgain={startAgain} />}</Tries>
      )}
    </ToolPage>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: LightTheme.colors.fillPrimary } });
