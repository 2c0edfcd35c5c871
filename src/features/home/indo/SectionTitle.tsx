import { StyleSheet, View } from 'react-native';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';

type Props = { text: string; hasStar?: boolean };

export const SectionTitle = ({ text, hasStar = false }: Props) => (
  <View style={styles.title}>
    {hasStar && <Icon name="aiStar" size={24} />}
    <Text text={text} weight="semibold" role="heading" style={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, marginBottom: 14 },
  text: { flexShrink: 1, fontSize: 22, lineHeight: 28 },
});
