import { Pressable, StyleSheet } from 'react-native';
import { preloadRoute } from '@/base/routes/preloadRoute';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { pageOf, pushTarget } from './redirects';

type Props = {
  text: string;
  /** If this leads to a page, a press opens it instead of calling `onPress`. */
  item?: Parameters<typeof pushTarget>[0];
  onPress: (text: string) => void;
  numberOfLines?: number;
};

/** A chip with a suggested search or category. */
export const SearchBadge = ({ text, item, onPress, numberOfLines }: Props) => {
  const page = pageOf(item);
  return (
    <Pressable
      role="button"
      style={dimWhenPressed([styles.chip, numberOfLines === 1 ? styles.low : styles.open])}
      onPressIn={() => page && preloadRoute(page)}
      onPress={() => (item?.target_id ? pushTarget(item) : onPress(text))}
    >
      <Text text={text} size="sm" numberOfLines={numberOfLines} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  chip: {
    justifyContent: 'center',
    maxWidth: '100%',
    paddingHorizontal: 15,
    borderRadius: 50,
    backgroundColor: colors.fillPrimary,
  },
  low: { height: 38 },
  open: { paddingVertical: 9 },
});
