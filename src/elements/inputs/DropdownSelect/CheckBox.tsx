import type { ReactNode } from 'react';
import { StyleSheet, TouchableHighlight, View } from 'react-native';
import { CheckMark } from '../../CheckMark';
import { Text } from '../../Text';
import { colors } from '../../theme';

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
  const answersTouch = isRadio && !value;
  return (
    <TouchableHighlight
      role={isRadio ? 'radio' : 'checkbox'}
      aria-checked={value}
      aria-label={isText ? label : ''}
      disabled={disabled}
      underlayColor={answersTouch ? colors.fillPrimary : 'transparent'}
      activeOpacity={answersTouch ? 0.8 : 1}
      onPress={() => onChange(!value)}
    >
      <View style={[styles.row, disabled && styles.disabled]}>
        {isText ? (
          <Text
            text={label}
            variant={value ? 'brand' : 'primary'}
            weight={value ? 'medium' : 'regular'}
            lineHeight="none"
            numberOfLines={1}
            style={styles.label}
          />
        ) : (
          label
        )}
        <CheckMark isChecked={value} />
      </View>
    </TouchableHighlight>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 6,
    paddingLeft: 18,
    paddingRight: 19,
    paddingVertical: 19,
  },
  disabled: { opacity: 0.4 },
  label: { flex: 1 },
});
