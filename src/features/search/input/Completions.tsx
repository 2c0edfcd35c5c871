import { Pressable, StyleSheet, View } from 'react-native';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { Icon } from '@/elements/Icon';
import { MarkedText } from '@/elements/MarkedText';
import { colors } from '@/elements/theme';
import { useCompletions } from './api/useCompletions';

type Props = { typed: string; onPress: (title: string) => void };

/** Suggestions that complete the typed text. */
export const Completions = ({ typed, onPress }: Props) => {
  const completions = useCompletions(typed);
  return (
    <View>
      {completions.map(
        ({ id, title }) =>
          title && (
            <Pressable
              key={id}
              role="button"
              aria-label={title}
              style={dimWhenPressed(styles.row)}
              onPress={() => onPress(title)}
            >
              <Icon name="search" size={16} variant="secondary" />
              <MarkedText text={title} typed={typed} weight="medium" numberOfLines={1} style={styles.title} />
            </Pressable>
          ),
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.borderDefault,
  },
  title: { flex: 1 },
});
