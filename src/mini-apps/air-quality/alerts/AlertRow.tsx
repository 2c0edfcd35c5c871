import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextVariant } from '@/elements/colors/variantColor';
import { Switch } from '@/elements/inputs/Switch';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type Props = {
  label: string;
  text?: string;
  textVariant?: TextVariant;
  value: boolean;
  onChange: (value: boolean) => void;
  /** Settings that are only shown while the switch is on. */
  children?: ReactNode;
};

export const AlertRow = ({ label, text, textVariant = 'secondary', value, onChange, children }: Props) => (
  <View style={styles.card}>
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text text={label} weight="medium" />
        {text && <Text text={text} size="sm" variant={textVariant} />}
      </View>
      <Switch name={label} value={value} onChange={onChange} />
    </View>
    {value && children}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 14, padding: 16, borderRadius: 16, backgroundColor: colors.fillLight },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 3 },
});
