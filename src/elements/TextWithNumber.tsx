import { StyleSheet, View } from 'react-native';
import { Heading } from './Heading';
import { disc } from './shapes';
import { Text } from './Text';

type Props = { number: number; text: string };

/** The title of a form's numbered step. */
export const TextWithNumber = ({ number, text }: Props) => (
  <View style={styles.row}>
    <View style={styles.circle}>
      <Text text={String(number)} size="sm" weight="semibold" />
    </View>
    <Heading text={text} style={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexDirection: 'row', alignItems: 'flex-start', gap: 6 },
  circle: { ...disc(20), marginTop: 4, borderWidth: 2, borderColor: 'black' },
  text: { flex: 1, top: 1 },
});
