import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { dialCodeOf } from '@/api/users/phoneNumbers';
import { CircleIcon } from '@/elements/CircleIcon';
import { Text } from '@/elements/Text';

/** Few people need another country: the choice shows itself to those who look for it. */
const TAPS = 10;

type Props = { country: string; disabled: boolean; onPressChoose: () => void };

export const DialCode = ({ country, disabled, onPressChoose }: Props) => {
  const [taps, setTaps] = useState(0);
  const isUnlocked = taps >= TAPS;
  return (
    <Pressable
      disabled={disabled}
      style={styles.row}
      onPress={() => {
        if (isUnlocked) onPressChoose();
        else setTaps(taps + 1);
      }}
    >
      <Text text={`+${dialCodeOf(country)}`} size="lg" weight="medium" />
      {isUnlocked && <CircleIcon name="arrowStrokeBottom" iconSize={9} />}
    </Pressable>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingRight: 8 } });
