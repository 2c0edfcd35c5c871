import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useToday } from '@/base/time/useToday';
import { ButtonInput } from '../ButtonInput';
import { DatePickerModal } from './DatePickerModal';
import { DateWheels } from './DateWheels';

export type InlineDatePickerProps = {
  date?: Date;
  /** Where the wheels stand before there is a date; at the last one, if left out. */
  startDate?: Date;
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
  startDate,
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
  const today = useToday();
  const start = date ?? startDate ?? maximumDate ?? today;
  const [isOpen, setOpen] = useState(false);

  const pick = (picked: Date) => {
    onChange(picked);
    onBlur?.();
  };

  if (!modal) {
    return (
      <DateWheels date={start} isUnset={!date} minimumDate={minimumDate} maximumDate={maximumDate} onChange={pick} />
    );
  }

  return (
    <View style={style}>
      <ButtonInput
        value={date && formatter(date)}
        label={label}
        placeholder={label}
        invalid={invalid}
        disabled={disabled}
        readable={readable}
        onPress={disabled || readable ? undefined : () => setOpen(true)}
      />
      <DatePickerModal
        visible={isOpen}
        title={label}
        date={start}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onConfirm={pick}
        onClose={() => setOpen(false)}
      />
    </View>
  );
};
