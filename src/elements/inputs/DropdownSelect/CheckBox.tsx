import { TouchableHighlight } from 'react-native';
import { CheckRow } from '../../CheckRow';
import { colors } from '../../theme';

type Props = {
  label: string;
  value: boolean;
  disabled?: boolean;
  isRadio?: boolean;
  onPress: () => void;
};

/** One row of the list: a label and, when it is chosen, a mark. */
export const CheckBox = ({ label, value, disabled, isRadio, onPress }: Props) => {
  const answersTouch = isRadio && !value;
  return (
    <TouchableHighlight
      role={isRadio ? 'radio' : 'checkbox'}
      aria-checked={value}
      aria-label={label}
      disabled={disabled}
      underlayColor={answersTouch ? colors.fillPrimary : 'transparent'}
      activeOpacity={answersTouch ? 0.8 : 1}
      onPress={onPress}
    >
      <CheckRow label={label} isChecked={value} isFaint={disabled} />
    </TouchableHighlight>
  );
};
