import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Modal } from '@/elements/windows/Modal';
import { MlField } from './MlField';

type Props = {
  visible: boolean;
  value: string;
  onValueChange: (text: string) => void;
  onSave: () => void;
  onClose: () => void;
};

export const CustomAmountModal = ({ visible, value, onValueChange, onSave, onClose }: Props) => {
  const { t } = useI18n('drink_water_reminder');
  return (
    <Modal visible={visible} title={t('log_modal.custom_amount_title')} onRequestClose={onClose}>
      <View style={styles.content}>
        <MlField
          autoFocus
          value={value}
          placeholder={t('log_modal.custom_amount_placeholder')}
          returnKeyType="done"
          submitBehavior="submit"
          onChangeText={onValueChange}
          onSubmitEditing={onSave}
        />
        <Button text={t('log_modal.log_water_button')} size="lg" onPress={onSave} />
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
