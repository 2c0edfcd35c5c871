import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Modal } from '@/elements/Modal';
import { MlField } from './MlField';
import './texts';

/** The sheet below lets go of the focus a moment after this window stands. */
const FOCUS_AFTER = 100;

type Props = {
  visible: boolean;
  value: string;
  onValueChange: (text: string) => void;
  onSave: () => void;
  onClose: () => void;
};

/** Stands on the phone's keyboard. */
export const CustomAmountModal = ({ visible, value, onValueChange, onSave, onClose }: Props) => {
  const { i18n } = useI18n();
  const field = useRef<TextInput>(null);
  const onShow = () => {
    setTimeout(() => field.current?.focus(), FOCUS_AFTER);
  };
  return (
    <Modal
      visible={visible}
      title={i18n.t('drink_water_reminder.log_modal.custom_amount_title')}
      modalControls={{ modalProps: { onShow } }}
      onRequestClose={onClose}
    >
      <View style={styles.content}>
        <MlField
          ref={field}
          value={value}
          placeholder={i18n.t('drink_water_reminder.log_modal.custom_amount_placeholder')}
          returnKeyType="done"
          submitBehavior="submit"
          onChangeText={onValueChange}
          onSubmitEditing={onSave}
        />
        <Button text={i18n.t('drink_water_reminder.log_modal.log_water_button')} size="lg" onPress={onSave} />
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
