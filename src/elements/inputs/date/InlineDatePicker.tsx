import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '../../Button';
import { Modal } from '../../Modal';
import { ButtonInput } from '../ButtonInput';
import { DateWheels } from './DateWheels';

export type InlineDatePickerProps = {
  date?: Date;
  /** How the date is shown. */
  formatter: (date: Date) => string;
  label?: string;
  /** A field that opens the wheels; otherwise the wheels alone. */
  modal?: boolean;
  minimumDate?: Date;
  maximumDate?: Date;
  readable?: boolean;
  disabled?: boolean;
  invalid?: boolean;
  onChange: (date: Date) => void;
  onBlur?: () => void;
  style?: StyleProp<ViewStyle>;
};

export const InlineDatePicker = ({
  date,
  formatter,
  label,
  modal = false,
  minimumDate,
  maximumDate,
  readable,
  disabled,
  invalid,
  onChange,
  onBlur,
  style,
}: InlineDatePickerProps) => {
  const { i18n } = useI18n();
  const start = date ?? maximumDate ?? new Date();
  const [isOpen, setOpen] = useState(false);
  const [turned, setTurned] = useState(start);

  if (!modal) {
    const pick = (picked: Date) => {
      onChange(picked);
      onBlur?.();
    };
    return (
      <DateWheels date={start} isUnset={!date} minimumDate={minimumDate} maximumDate={maximumDate} onChange={pick} />
    );
  }

  const open = () => {
    setTurned(start);
    setOpen(true);
  };
  const confirm = () => {
    onChange(turned);
    onBlur?.();
    setOpen(false);
  };

  return (
    <View style={style}>
      <ButtonInput
        value={date && formatter(date)}
        label={label}
        placeholder={label}
        invalid={invalid}
        disabled={disabled}
        readable={readable}
        onPress={disabled || readable ? undefined : open}
      />
      <Modal visible={isOpen} title={label} onRequestClose={() => setOpen(false)}>
        <View style={styles.content}>
          <DateWheels date={turned} minimumDate={minimumDate} maximumDate={maximumDate} onChange={setTurned} />
          <View style={styles.buttons}>
            <Button
              text={i18n.t('buttons.cancel')}
              variant="secondary"
              size="lg"
              fullWidth={false}
              style={styles.button}
              onPress={() => setOpen(false)}
            />
            <Button
              text={i18n.t('buttons.confirm')}
              size="lg"
              fullWidth={false}
              style={styles.button}
              onPress={confirm}
            />
          </View>
        </View>
      </Modal>
    </View>
  );
};

const styles = StyleSheet.create({
  content: { paddingVertical: 16, gap: 16 },
  buttons: { flexDirection: 'row', gap: 10, paddingHorizontal: 16 },
  button: { flex: 1 },
});
