import { StyleSheet, View } from 'react-native';
import { LightTheme } from '@/elements/theme';
import { ToolPage } from '@/health/ToolPage';
import { FaceSkinScannerHeaderNavigation } from '../FaceSkinScannerHeaderNavigation';
import { BusyOverlay } from '../generation/BusyOverlay';
import { FaceSkinScannerTransformLoading } from '../loading/FaceSkinScannerTransformLoading';
import { GenericCaptureScreen } from './GenericCaptureScreen';
import { GenericOptionSelectionScreen } from './GenericOptionSelectionScreen';
import { GenericResultScreen } from './GenericResultScreen';
import type { TransformFeatureConfig } from './TransformFeatureConfig';
import { useTransform } from './useTransform';

type Props = { config: TransformFeatureConfig };

const TransformFlow = ({ userId, config }: Props & { userId: string }) => {
  const transform = useTransform(userId, config);
  const { photo, made, isGenerating, progress, isSaving, isSharing, shareFeature } = transform;

  if (photo && isGenerating) {
    return (
      <FaceSkinScannerTransformLoading
        featureType={config.loadingFeatureType}
        progress={progress}
        primaryImageUri={photo}
      />
    );
  }

  const content = () => {
    if (!photo) return <GenericCaptureScreen config={config} transform={transform} />;
    if (!made) return <GenericOptionSelectionScreen config={config} transform={transform} photo={photo} />;
    return <GenericResultScreen config={config} transform={transform} photo={photo} made={made} />;
  };

  return (
    <View style={styles.page}>
      <FaceSkinScannerHeaderNavigation
        titleKey={config.i18n.headerTitle}
        iconUrl={config.headerIcon}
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
export const GenericTransformScreen = ({ config }: Props) => (
  <ToolPage tool="face_skin_scanner" page={config.featureName}>
    {(userId) => <TransformFlow userId={userId} config={config} />}
  </ToolPage>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: LightTheme.colors.fillPrimary } });
