import type { ReactNode } from 'react';
import { Text } from '../Text';

export const FormLabel = ({ children }: { children: ReactNode }) => (
  <Text size="sm" weight="medium" style={{ marginBottom: 4 }}>
    {children}
  </Text>
);
