import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import { colors } from '../../theme';
import { CheckRow } from '../CheckRow';

type Props = {
  label: ReactNode;
  value: boolean;
  disabled?: boolean;
  isRadio?: boolean;
  onChange: (value: boolean) => void;
};

/** One row of the list: a label and, when it is chosen, a mark. */
export const CheckBox = ({ label, value, disabled, isRadio, onChange }: Props) => {
  const isText = typeof label === 'string';
  const highlightsPress = isRadio && !value;
  return (
    <Pressable
      role={isRadio ? 'radio' : 'checkbox'}
      aria-checked={value}
      aria-label={isText ? label : ''}
      disabled={disabled}
      style={({ pressed }) => pressed && highlightsPress && { opacity: 0.8, backgroundColor: colors.fillPrimary }}
      onPress={() => onChange(!value)}
    >
      <CheckRow label={label} isChecked={value} isFaint={disabled} />
    </Pressable>
  );
};
