import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '../../Text';

type Props = { text: string; children: ReactNode };

/** What is asked, above the fields for the answer. */
export const Question = ({ text, children }: Props) => (
  <View style={{ gap: 12, marginBottom: 12 }}>
    <Text text={text} size="lg" weight="medium" />
    {children}
  </View>
);
