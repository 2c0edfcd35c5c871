import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '../Text';

export const FormLabel = ({ children }: { children: ReactNode }) => (
  <Text size="sm" weight="medium" style={styles.label}>
    {children}
  </Text>
);

const styles = StyleSheet.create({ label: { marginBottom: 4 } });
