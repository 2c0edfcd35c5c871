import { StyleSheet, View } from 'react-native';
import { Text, type TextProps } from './Text';

type Props = Pick<TextProps, 'text' | 'size' | 'variant' | 'style'> & {
  /** How the dot looks, if otherwise than the words. */
  dot?: TextProps;
};

/** One point of a list: all its lines begin at the same place. */
export const Bullet = ({ dot, style, ...words }: Props) => (
  <View style={styles.row}>
    <Text {...words} {...dot} text="•" />
    <Text {...words} style={[styles.words, style]} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  words: { flex: 1 },
});
