/*
 * Draws a quiz link as a gradient frame around a panel with a title, a subtitle and a picture. The
 * link names the `quiz` route, but the press itself is left to the caller, which opens the quiz
 * with the category's id and slug.
 */
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { heavyShadow } from '@/elements/heavyShadow';
import { Icon } from '@/elements/Icon';
import { LinearGradient } from '@/elements/LinearGradient';
import { PageLink } from '@/elements/PageLink';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { QuizPicture } from '../quiz/pictures/QuizPicture';

/** Opens the quiz, for users who don't know what to look for. */
export const CategoryQuizBanner = ({ onPress }: { onPress: () => void }) => {
  const { i18n } = useI18n();
  return (
    <LinearGradient colors={['#B6D5FF', '#D3BFFF']} angle={90} style={styles.frame}>
      <PageLink to="quiz" style={styles.panel} onPress={onPress}>
        <View style={styles.texts}>
          <View style={styles.title}>
            <Text
              text={i18n.t('texts.quiz_banner_title')}
              size="lg"
              weight="bold"
              numberOfLines={2}
              style={styles.words}
            />
            <Icon name="arrowRight" size={13} />
          </View>
          <Text text={i18n.t('texts.quiz_banner_subtitle')} size="xs" variant="secondary" />
        </View>
        <QuizPicture size={60} />
      </PageLink>
    </LinearGradient>
  );
};

/**
 * The frame's padding of 1 lets the gradient show as a thin outline around the panel, so removing
 * it would hide that edge. `texts` takes the width that the picture, 60 in size, leaves free, and
 * `words` may shrink so that a long title wraps to its second line instead of pushing the arrow
 * out.
 */
const styles = StyleSheet.create({
  frame: { marginHorizontal: 12, marginVertical: 8, padding: 1, borderRadius: 14, ...heavyShadow({ blur: 8, y: 2 }) },
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingLeft: 12,
    paddingTop: 6,
    paddingBottom: 1,
    borderRadius: 14,
    backgroundColor: colors.fillLight,
    boxShadow: 'inset 3px 3px 8px 0px rgba(183, 212, 255, 0.6), inset -3px -3px 8px 0px rgba(210, 191, 255, 0.6)',
  },
  texts: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  words: { flexShrink: 1 },
});
