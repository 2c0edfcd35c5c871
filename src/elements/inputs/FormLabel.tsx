import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import type { TextSize, TextWeight } from '../fontStyles';
import { Text } from '../Text';

type Props = { children: ReactNode; size?: TextSize; weight?: TextWeight; style?: StyleProp<TextStyle> };

export const FormLabel = ({ children, size = 'sm', weight = 'medium', style }: Props) => (
  <Text size={size} weight={weight} style={[styles.label, style]}>
    {children}
  </Text>
);

const styles = StyleSheet.create({ label: { marginBottom: 4 } });
