import { StyleSheet, View } from 'react-native';
import { Text, type TextProps } from './Text';

type Props = Pick<TextProps, 'text' | 'size' | 'variant' | 'style'> & {
  /** Props of the dot where it differs from the text. */
  dot?: TextProps;
};

/** An item of a bulleted list. Wrapped lines are indented like the first one. */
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
