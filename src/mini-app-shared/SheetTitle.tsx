import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/elements/Heading';

type Props = {
  text: string;
  /** A small picture in front of the text. */
  children?: ReactNode;
};

/** The title of a tool's window. */
export const SheetTitle = ({ text, children }: Props) => (
  <View style={styles.row}>
    {children}
    <Heading text={text} weight="bold" textAlign="center" style={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  text: { flexShrink: 1 },
});
