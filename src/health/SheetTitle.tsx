import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/elements/Text';

type Props = {
  text: string;
  /** A small picture in front of it. */
  children?: ReactNode;
};

/** What a window is about. */
export const SheetTitle = ({ text, children }: Props) => (
  <View style={styles.row}>
    {children}
    <Text text={text} size="xl" weight="bold" textAlign="center" role="heading" style={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  text: { flexShrink: 1 },
});
