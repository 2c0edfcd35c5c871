/*
 * Provides the sheet that the result windows share: a title, a share button, a footer for deleting
 * and closing, and a picture viewer. The caller supplies the content as a function, which receives
 * the callback that opens the viewer. Deleting goes from the confirmation through `run` to the
 * caller's `onDelete`, and the window closes only if that promise resolves.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { IconButton } from '@/elements/IconButton';
import { Loader } from '@/elements/Loader';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useShowError } from '@/elements/useShowError';
import { useVisit } from '@/elements/visit/VisitProvider';
import { confirmDelete } from '@/mini-app-shared/confirmDelete';
import type { HistoryItemType } from '../../api/types';
import { scannerFeatures } from '../../features/scannerFeatures';
import { ScannerSheet } from '../../settings/ScannerSheet';
import { FaceSkinLightbox } from '../../viewer/FaceSkinLightbox';

/** The props that the history passes to the window of every result. */
export type DetailProps = {
  visible: boolean;
  userId: string;
  onClose: () => void;
  /** Resolves when the service has deleted the result. */
  onDelete: () => Promise<unknown>;
};

type Props = DetailProps & {
  type: HistoryItemType;
  title: string;
  isLoading: boolean;
  loadingText?: string;
  /**
   * Left out by windows that can fall back on the list's item after a failed request. If set, a
   * message replaces the content.
   */
  hasFailed?: boolean;
  isSharing: boolean;
  onShare: () => void;
  /** The content. `enlarge` opens a picture in the viewer. */
  children: (enlarge: (url: string) => void) => ReactNode;
};

/** The window around a stored result. It can open pictures in the viewer, and has buttons to share and delete the result. */
export const DetailModal = ({
  visible,
  type,
  title,
  isLoading,
  loadingText,
  hasFailed = false,
  isSharing,
  onShare,
  onDelete,
  onClose,
  children,
}: Props) => {
  const { i18n, t } = useI18n('face_skin_scanner');
  const { featureName, icon } = scannerFeatures[type];
  // The url of the picture in the viewer. The viewer is visible while this differs from its
  // initial value, and closing it restores that value.
  const [enlarged, setEnlarged] = useState('');
  const { run, isBusy: isDeleting } = useOneAtATime();
  const visit = useVisit();
  const showError = useShowError();

  // Errors end here, so `run` gets a promise that doesn't reject because of a failed deletion.
  // `onDelete` must reject for the user to hear of a failure.
  const remove = async () => {
    try {
      await onDelete();
      // Has to follow the awaited call: when the deletion fails this line is skipped, so the
      // window stays open and the user can try again.
      visit.close();
    } catch (error) {
      showError(error, t('error'), t('settings_delete_failed'));
    }
  };

  const askToRemove = () =>
    confirmDelete(t('settings_delete_item'), t('settings_delete_item_message'), () => {
      // Recorded after the user confirms, but before the service has answered, so the event counts
      // confirmed requests and not completed deletions.
      captureAnalyticsEvent(`face_skin_scanner_${featureName}_history_delete`);
      run(remove);
    });

  // Loading takes precedence over failure. `children` is called only when neither applies, so its
  // content isn't built while the loader or the message is on show. The share and delete buttons
  // lie outside this and remain available.
  const content = () => {
    if (isLoading)
      return <Loader size="large" color={colors.faceSkinScannerBlue} text={loadingText} style={styles.message} />;
    if (hasFailed) {
      return (
        <View style={styles.message}>
          <Icon name="alertCircleOutline" size={48} color={colors.faceSkinScannerDeleteRed} />
          <Text text={t('transform_error_load_failed')} textAlign="center" />
        </View>
      );
    }
    return children(setEnlarged);
  };

  return (
    <ScannerSheet
      visible={visible}
      title={title}
      picture={icon}
      action={
        <IconButton aria-label={i18n.t('icons.share')} disabled={isSharing} onPress={onShare}>
          {isSharing ? <Loader /> : <Icon name="share" size={22} />}
        </IconButton>
      }
      footer={
        <>
          <Button
            text={i18n.t('buttons.delete')}
            variant="light_flat"
            before={isDeleting ? undefined : <Icon name="trash" size={18} color={colors.faceSkinScannerDeleteRed} />}
            loading={isDeleting}
            disabled={isDeleting}
            textStyle={styles.delete}
            style={styles.button}
            onPress={askToRemove}
          />
          <Button text={t('close')} style={styles.button} onPress={onClose} />
        </>
      }
      contentStyle={styles.content}
      onClose={onClose}
    >
      {content()}
      <FaceSkinLightbox
        visible={enlarged !== ''}
        imageUrl={enlarged}
        featureType={type}
        onClose={() => setEnlarged('')}
      />
    </ScannerSheet>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 20, paddingTop: 16 },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
  button: { flex: 1 },
  delete: { color: colors.faceSkinScannerDeleteRed },
});
