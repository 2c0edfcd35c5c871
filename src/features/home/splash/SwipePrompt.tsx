/*
 * Draws an arrow and up to two texts above the bottom edge of a splash.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { SplashScreenSchema } from '@/api/home/splashSchemas';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

/** Says what swiping up opens. */
export const SwipePrompt = ({ texts }: { texts: SplashScreenSchema['swipe_cta'] }) => {
  const { bottom } = useSafeAreaInsets();
  // The service may leave out the whole object or single fields. Missing texts aren't drawn and
  // missing colours become light, but the arrow stays, so the swipe is hinted at even without
  // texts.
  const { title, description, title_color = colors.textLight, description_color = colors.textLight } = texts ?? {};
  // The prompt takes no touches, so a swipe that starts on it reaches the content behind. With an
  // inset of 34 it stands 54 points above the edge.
  return (
    <View pointerEvents="none" style={[styles.prompt, { bottom: bottom + 20 }]}>
      <Icon name="arrowTop" size={16} color={title_color} />
      {title ? <Text text={title} size="xl" weight="bold" textAlign="center" style={{ color: title_color }} /> : null}
      {description ? (
        <Text text={description} weight="bold" textAlign="center" style={{ color: description_color }} />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  prompt: { position: 'absolute', left: 24, right: 24, alignItems: 'center', gap: 4 },
});
