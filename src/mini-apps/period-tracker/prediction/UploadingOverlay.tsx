import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Loader } from '@/elements/Loader';
import { Modal } from '@/elements/Modal';
import { Text } from '@/elements/Text';

/** Nothing else can be done while a recording is on its way. */
export const UploadingOverlay = ({ visible }: { visible: boolean }) => {
  const { i18n } = useI18n();
  return (
    <Modal
      visible={visible}
      disabled
      closable={false}
      fillsBottom
      pressableContainerStyles={styles.middle}
      modalControls={{ modalProps: { animationType: 'fade' }, modalOptionsContainerStyle: styles.card }}
    >
      <View role="status" style={styles.content}>
        <Loader size="large" />
        <Text text={i18n.t('period_tracker.entry_details.uploading_voice')} weight="semibold" textAlign="center" />
        <Text text={i18n.t('period_tracker.entry_details.uploading_subtext')} size="sm" variant="secondary" />
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  middle: { justifyContent: 'center', paddingHorizontal: 40 },
  card: { borderRadius: 16 },
  content: { alignItems: 'center', gap: 12, padding: 24 },
});
