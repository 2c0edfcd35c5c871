import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Text } from '@/elements/Text';
import { CloseButton } from '@/elements/windows/CloseButton';
import type { Photo } from '@/platform/camera/types';
import { reportError } from '@/platform/errorReports/reportError';
import { openAppSettings } from '@/platform/links/links';
import { checkPermission, requestPermission } from '@/platform/permissions/permissions';
import type { PermissionResult } from '@/platform/permissions/types';
import { CalorieTrackerCamera } from './CalorieTrackerCamera';

type Props = { onBack: () => void; onCaptureImage: (image: Photo) => void };

/** In English, whatever the app's language. */
const REFUSALS = {
  unavailable: 'The camera is not available (on this device / in this context)',
  denied: 'The permission for camera has not been requested / is denied but requestable',
  blocked: 'The permission for camera is denied and not requestable anymore',
};

/** The camera on a black background. Without the permission it shows how to grant it, and a button to close. */
export const PhotoCamera = (camera: Props) => {
  const { i18n } = useI18n();
  const { top, bottom } = useSafeAreaInsets();
  const [status, setStatus] = useState<PermissionResult>();

  const ask = async () => {
    const known = await checkPermission('camera');
    setStatus(known);
    if (known !== 'granted') setStatus(await requestPermission('camera'));
  };
  useEffect(() => {
    ask().catch(reportError);
  }, []);

  return (
    <View style={[styles.view, { paddingTop: top, paddingBottom: bottom }]}>
      {status === 'granted' && <CalorieTrackerCamera style={styles.view} {...camera} />}
      {status && status !== 'granted' && (
        <>
          <CloseButton style={styles.close} onPress={camera.onBack} />
          <View style={styles.refused}>
            <Text text={REFUSALS[status]} variant="light" textAlign="center" />
            <Button
              text={i18n.t('buttons.open_permission_settings')}
              size="lg"
              textWeight="bold"
              onPress={openAppSettings}
            />
            <Button text={i18n.t('buttons.refresh_permissions')} size="lg" textWeight="bold" onPress={ask} />
          </View>
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  view: { flex: 1 },
  close: { alignSelf: 'flex-start', margin: 16 },
  refused: { flex: 1, justifyContent: 'center', gap: 16, paddingHorizontal: 24 },
});
