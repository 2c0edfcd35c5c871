import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Loader } from '@/elements/Loader';
import { Text } from '@/elements/Text';
import { CardWindow } from '@/elements/windows/CardWindow';

/** Blocks the screen while a recording is uploaded. */
export const UploadingOverlay = ({ visible }: { visible: boolean }) => {
  const { t } = useI18n('period_tracker');
  return (
    <CardWindow visible={visible}>
      <View role="status" style={styles.content}>
        <Loader size="large" />
        <Text text={t('entry_details.uploading_voice')} weight="semibold" textAlign="center" />
        <Text text={t('entry_details.uploading_subtext')} size="sm" variant="secondary" />
      </View>
    </CardWindow>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12 },
});
