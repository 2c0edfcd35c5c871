import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../Text';

type Props = { text: string; children: ReactNode };

/** What is asked, above the fields for the answer. */
export const Question = ({ text, children }: Props) => (
  <View style={styles.question}>
    <Text text={text} size="lg" weight="medium" />
    {children}
  </View>
);

const styles = StyleSheet.create({ question: { gap: 12, marginBottom: 12 } });
