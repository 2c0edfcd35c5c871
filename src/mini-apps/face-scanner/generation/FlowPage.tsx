import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import type { TextKey } from '@/base/texts/table';
import { useI18n } from '@/base/texts/useI18n';
import { Loader } from '@/elements/Loader';
import { colors } from '@/elements/theme';
import { ToolAction } from '@/mini-app-shared/ToolAction';
import { ToolHeader } from '@/mini-app-shared/ToolHeader';
import { FaceSkinScannerTransformLoading } from '../loading/FaceSkinScannerTransformLoading';
import type { LoadingFeatureConfig } from '../loading/stages';
import type { Generation } from './useGeneration';

type Props = {
  title: TextKey;
  /** A file on the content host. */
  icon: string;
  generation: Generation;
  /** The content of the loading page. */
  waiting: LoadingFeatureConfig;
  /** Missing if there is nothing to share: then there is no share button. */
  onShare?: () => void;
  /** A picture is being saved or shared. Meanwhile the page is blocked. */
  isBusy?: boolean;
  children: ReactNode;
};

/** The page around the steps of a tool. During a generation, its progress is shown instead. */
export const FlowPage = ({ title, icon, generation, waiting, onShare, isBusy, children }: Props) => {
  const { i18n } = useI18n();
  const { progress, sent } = generation;
  if (progress !== undefined) {
    return <FaceSkinScannerTransformLoading waiting={waiting} progress={progress} photos={sent} />;
  }
  return (
    <View style={styles.page}>
      <ToolHeader title={i18n.t(title)} picture={`${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/${icon}`}>
        {onShare && <ToolAction icon="share" onPress={onShare} />}
      </ToolHeader>
      {children}
      {isBusy && (
        <View style={styles.overlay}>
          <Loader size="large" color={colors.iconLight} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.fillPrimary },
  overlay: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
