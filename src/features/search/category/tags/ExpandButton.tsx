import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useI18n } from '@/base/texts/useI18n';
import { ExpandArrow } from '@/elements/ExpandArrow';
import { colors } from '@/elements/theme';

export const EXPAND_BUTTON_WIDTH = 39;

type Props = { isExpanded: boolean; isAtEnd: boolean; onPress: () => void };

/** The button that shows all tags. It covers the right end of the strip. */
export const ExpandButton = ({ isExpanded, isAtEnd, onPress }: Props) => {
  const { i18n } = useI18n();
  const edge = useAnimatedStyle(() => ({ opacity: withTiming(isAtEnd ? 0 : 1, { duration: 100 }) }));
  return (
    <Pressable
      role="button"
      aria-label={i18n.t('buttons.all_tags')}
      aria-expanded={isExpanded}
      style={styles.button}
      onPress={onPress}
    >
      <Animated.View style={[styles.edge, edge]} />
      <View style={styles.body}>
        <ExpandArrow isExpanded={isExpanded} variant="light" buttonSize={22} iconSize={13} />
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: { position: 'absolute', top: 0, right: 0, bottom: -5, width: EXPAND_BUTTON_WIDTH },
  edge: {
    position: 'absolute',
    top: 7,
    bottom: 16,
    left: 0,
    width: 3,
    backgroundColor: colors.fillPrimary,
    boxShadow: '-2px 0px 4px rgba(39, 40, 41, 0.16)',
  },
  body: {
    flex: 1,
    marginBottom: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.fillPrimary,
  },
});
