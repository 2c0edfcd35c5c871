import { Pressable, StyleSheet } from 'react-native';
import { palePressed } from '@/elements/palePressed';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { preloadTarget, pushTarget } from './redirects';

type Props = {
  text: string;
  /** With a page of its own, that one opens. */
  item?: Parameters<typeof preloadTarget>[0];
  onPress: (text: string) => void;
  numberOfLines?: number;
};

/** A word to go on with: a search, or a category. */
export const SearchBadge = ({ text, item, onPress, numberOfLines }: Props) => (
  <Pressable
    role="button"
    style={palePressed([styles.chip, numberOfLines === 1 ? styles.low : styles.open])}
    onPressIn={() => item && preloadTarget(item)}
    onPress={() => (item?.target_id ? pushTarget(item) : onPress(text))}
  >
    <Text text={text} size="sm" lineHeight="none" numberOfLines={numberOfLines} />
  </Pressable>
);

const styles = StyleSheet.create({
  chip: {
    justifyContent: 'center',
    maxWidth: '100%',
    paddingHorizontal: 15,
    borderRadius: 50,
    backgroundColor: LightTheme.colors.fillPrimary,
  },
  low: { height: 38 },
  open: { paddingVertical: 9 },
});
