import { StyleSheet, View } from 'react-native';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

/** One feature of a clinic, in a word or two. */
export const FeatureBadge = ({ text }: { text: string }) => (
  <View style={styles.badge}>
    <Text text={text} size="xss" variant="tertiary" numberOfLines={1} />
  </View>
);

const styles = StyleSheet.create({
  badge: {
    maxWidth: '100%',
    height: 26,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: colors.fillTertiary,
  },
});
