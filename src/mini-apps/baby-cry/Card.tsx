import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Heading } from '@/elements/Heading';
import { colors } from '@/elements/theme';

type Props = { title?: string; children: ReactNode; style?: StyleProp<ViewStyle> };

export const Card = ({ title, children, style }: Props) => (
  <View style={[styles.card, style]}>
    {title && <Heading text={title} size="lg" />}
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: 10,
    padding: 16,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.borderDefault,
    backgroundColor: colors.fillLight,
  },
});
