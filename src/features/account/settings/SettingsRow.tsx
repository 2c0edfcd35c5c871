import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type Props = { text: string; value?: string; onPress: () => void };

export const SettingsRow = ({ text, value = '', onPress }: Props) => (
  <Pressable role="button" aria-label={`${text} ${value}`.trim()} style={styles.row} onPress={onPress}>
    <Text text={text} size="lg" weight="medium" numberOfLines={1} style={styles.text} />
    <Text text={value} size="lg" variant="secondary" numberOfLines={1} />
    <Icon name="arrowRight" size={19} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 24,
    paddingLeft: 20,
    paddingRight: 24,
    backgroundColor: colors.fillLight,
  },
  text: { flex: 1 },
});
