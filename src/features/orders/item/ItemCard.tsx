import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/elements/Heading';
import { whiteCard } from '@/elements/softShadow';
import { Text } from '@/elements/Text';

/** A titled card on the page of a purchase. */
export const ItemCard = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.card}>
    <Heading text={title} />
    {children}
  </View>
);

type RowProps = { label: string; value?: string; children?: ReactNode };

/** A label, with its value at the end of the line. */
export const ItemRow = ({ label, value, children }: RowProps) => (
  <View style={styles.row}>
    <Text text={label} weight="medium" style={styles.label} />
    {value !== undefined && <Text text={value} selectable textAlign="right" style={styles.value} />}
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, ...whiteCard },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  label: { flex: 1 },
  value: { flexShrink: 1, maxWidth: '60%' },
});
