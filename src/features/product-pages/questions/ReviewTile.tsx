/*
 * Draws a short review whose colours and heart both follow from one flag, `isRateLow`, so that
 * they agree. Two gradients lie at the bottom, one over the whole tile and one as a band behind
 * the stars, with the heart in the lower right corner above them.
 */
import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/base/routes/navigation';
import { getRateFlags } from '@/catalogue/rates';
import { LinearGradient } from '@/elements/LinearGradient';
import { PageLink } from '@/elements/PageLink';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { HeartPicture } from '../reviews/HeartPicture';
import { Stars } from '../reviews/Stars';

/**
 * `as const` keeps each pair of colours a fixed tuple instead of an array of any length.
 */
const GOOD = {
  body: [colors.gradientPositiveReviewBodyStart, colors.gradientPositiveReviewBodyEnd],
  band: [colors.gradientPositiveReviewHeaderStart, colors.gradientPositiveReviewHeaderEnd],
} as const;
const LOW = {
  body: [colors.gradientNegativeReviewBodyStart, colors.gradientNegativeReviewBodyEnd],
  band: [colors.gradientNegativeReviewHeaderStart, colors.gradientNegativeReviewHeaderEnd],
} as const;

/**
 * `id` is a number here, while the response has a string: `ReviewsAndQuestions` converts it.
 */
type Props = { id: number; body?: string; rate?: number; packageId: number };

/** The first lines of a review. A press opens all reviews, beginning with this one. */
export const ReviewTile = ({ id, body, rate, packageId }: Props) => {
  const { isRateLow } = getRateFlags(rate);
  const look = isRateLow ? LOW : GOOD;
  // The stars are left out if there is no rate, but a rate of 0 still draws five empty ones.
  return (
    <PageLink
      to="reviews_modal"
      style={styles.tile}
      onPress={() =>
        openRoute('reviews_modal', { package_id: packageId, selected_review_id: id, review_type: 'package_review' })
      }
    >
      <LinearGradient colors={look.body} angle={90} style={StyleSheet.absoluteFill} />
      <LinearGradient colors={look.band} angle={90} style={styles.band} />
      <View style={styles.heart}>
        <HeartPicture isCracked={isRateLow} />
      </View>
      {rate !== undefined && <Stars score={rate} size={14} />}
      <Text text={body} size="sm" weight="medium" numberOfLines={2} />
    </PageLink>
  );
};

/**
 * Stars of size 14 below a padding of 9 end at 23, which leaves 9 more to the band's height of 32
 * and so centres them in it. With the gap of 16 the text starts at 39, below the band. `overflow`
 * clips the gradients to the round corners.
 */
const styles = StyleSheet.create({
  tile: {
    flexGrow: 1,
    gap: 16,
    paddingTop: 9,
    paddingBottom: 24,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: colors.fillLight,
    borderRadius: 12,
    overflow: 'hidden',
  },
  band: { position: 'absolute', top: 0, left: 0, width: '50%', height: 32, borderTopLeftRadius: 12 },
  heart: { position: 'absolute', right: 0, bottom: 0 },
});
