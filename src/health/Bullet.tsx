import { StyleSheet, View } from 'react-native';
import { Text, type TextProps } from '@/elements/Text';

type Props = Pick<TextProps, 'text' | 'variant'> & { dot?: TextProps };

/** One point of a list. */
export const Bullet = ({ dot = { weight: 'bold', variant: 'brand' }, ...words }: Props) => (
  <View style={styles.row}>
    <Text text="•" {...dot} />
    <Text {...words} style={styles.words} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  words: { flex: 1 },
});
