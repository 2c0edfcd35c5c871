import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '../../Text';

type Props = { text: string; children: ReactNode };

/** A label above the fields that belong to it. */
export const Question = ({ text, children }: Props) => (
  <View style={{ gap: 12, marginBottom: 12 }}>
    <Text text={text} size="lg" weight="medium" />
    {children}
  </View>
);
