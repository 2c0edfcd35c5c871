import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';

/** One thing that a clinic offers, in a word or two. */
export const FeatureBadge = ({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.badge, style]}>
    <Text text={text} size="xss" variant="tertiary" lineHeight="none" numberOfLines={1} />
  </View>
);

const styles = StyleSheet.create({
  badge: {
    height: 26,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: LightTheme.colors.fillTertiary,
  },
});
