import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useVisitState } from '@/elements/visit/useVisitState';
import { SnapStrip } from '@/platform/strip/SnapStrip';
import { trackBabyCryAnalyzer } from '../trackBabyCryAnalyzer';

const CAROUSEL_CONFIG = { CARD_WIDTH: 260, GAP: 12, REVIEWS_TO_SHOW: 10 };

const pickReviews = (reviews: readonly string[]) =>
  reviews
    .map((text) => ({ text, place: Math.random() }))
    .sort((a, b) => a.place - b.place)
    .slice(0, CAROUSEL_CONFIG.REVIEWS_TO_SHOW);

const ReviewCard = ({ text }: { text: string }) => (
  <View style={styles.slot}>
    <View style={styles.card}>
      <Text text={text} size="sm" textAlign="center" />
    </View>
  </View>
);

/** Shows a random choice of reviews by other parents. */
export const ReviewsCarousel = ({ reviews }: { reviews: readonly string[] }) => {
  const [shown] = useVisitState('reviews', () => pickReviews(reviews));
  return (
    <SnapStrip
      data={shown}
      keyOf={({ text }) => text}
      renderItem={({ text }) => <ReviewCard text={text} />}
      interval={CAROUSEL_CONFIG.CARD_WIDTH + CAROUSEL_CONFIG.GAP}
      padding={moderateScale(20)}
      onSwipe={trackBabyCryAnalyzer.whiteNoiseModalReviewsScroll}
    />
  );
};

const styles = StyleSheet.create({
  slot: { width: CAROUSEL_CONFIG.CARD_WIDTH + CAROUSEL_CONFIG.GAP, paddingRight: CAROUSEL_CONFIG.GAP },
  card: {
    height: moderateScale(150),
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.borderDefault,
    backgroundColor: colors.fillLight,
  },
});
