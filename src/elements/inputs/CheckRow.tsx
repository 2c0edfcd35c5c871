import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconName } from '../iconNames';
import { Text } from '../Text';
import { CheckMark } from './CheckMark';

type Props = {
  /** A text, or an element in its place. */
  label: ReactNode;
  lines?: number;
  isChecked: boolean;
  icon?: IconName;
  isFaint?: boolean;
};

/** An option of a list, with a mark if it is chosen. */
export const CheckRow = ({ label, lines = 1, isChecked, icon, isFaint }: Props) => (
  <View style={[styles.row, isFaint && styles.faint]}>
    {typeof label === 'string' ? (
      <Text
        text={label}
        variant={isChecked ? 'brand' : 'primary'}
        weight={isChecked ? 'medium' : 'regular'}
        numberOfLines={lines}
        style={styles.label}
      />
    ) : (
      label
    )}
    <CheckMark isChecked={isChecked} icon={icon} />
  </View>
);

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
  faint: { opacity: 0.4 },
  label: { flex: 1 },
});
