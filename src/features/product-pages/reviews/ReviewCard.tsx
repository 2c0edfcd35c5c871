/*
 * Draws a review in one of two forms. The short one lies on a link that fills the card, and its
 * stars, heart and text let presses through to it, while the package's row keeps its own press.
 * The expanded one has no such link: its text opens and closes in place.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { ReviewsSchema } from '@/api/catalogue/schemas';
import { openRoute } from '@/base/routes/navigation';
import type { ReviewsModalParams } from '@/base/routes/params';
import { preloadRoute } from '@/base/routes/preloadRoute';
import { useListing } from '@/catalogue/Listing';
import { getRateFlags } from '@/catalogue/rates';
import { whiteCard } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { HeartPicture } from './HeartPicture';
import { ProductReviewCard } from './ProductReviewCard';
import { ReadMoreText } from './ReadMoreText';
import { ScoreStarsBadge } from './ScoreStarsBadge';

type Props = {
  item: ReviewsSchema[number];
  /** The brand or package of these reviews, as parameters for the page with all of them. */
  queries?: ReviewsModalParams;
  /** Shows more of the text, and opens the rest in place. */
  useExpandedCard?: boolean;
};

/** A review of a package. A press on a short card opens the page with all reviews, beginning with this one. */
export const ReviewCard = ({ item: { id, type, attributes: review }, queries, useExpandedCard = false }: Props) => {
  // The surrounding listing decides what choosing a package does.
  const list = useListing();
  // `body` falls back to an empty string because `ReadMoreText` needs a text.
  const { body = '', rate, package_id, title, final_price, image_url, brand_name, category } = review;
  const { isRateZero, isRateLow } = getRateFlags(rate);

  // Needs both the id and the title, since the title is handed on as the package's name. If one is
  // missing, a press does nothing.
  const pressPackage = () => {
    if (package_id && title) list.choosePackage(package_id, { name: title, price: final_price, brand_name, category });
  };

  // The link has to be the first child: placed later, it would cover the package's row and take
  // its presses. Its label is the text, or the title if the text is empty, which is why the
  // visible text is hidden from screen readers. In the expanded form, the review whose id equals
  // `selected_review_id` starts open. Without a selection, `Number(undefined)` is `NaN`, which
  // equals no id, so all start closed.
  return (
    <View style={styles.card}>
      {!useExpandedCard && (
        <Pressable
          role="link"
          aria-label={body || title}
          style={StyleSheet.absoluteFill}
          onPressIn={() => preloadRoute('reviews_modal')}
          onPress={() => openRoute('reviews_modal', { ...queries, selected_review_id: Number(id), review_type: type })}
        />
      )}
      {!isRateZero && (
        <View style={styles.heart}>
          <HeartPicture isCracked={isRateLow} />
        </View>
      )}
      <View style={styles.passive}>{rate !== undefined && <ScoreStarsBadge score={rate} />}</View>
      {package_id ? (
        <ProductReviewCard
          name={title ?? ''}
          price={final_price}
          image={image_url}
          rate={rate}
          onPress={pressPackage}
        />
      ) : null}
      {useExpandedCard ? (
        <ReadMoreText
          text={body}
          size="sm"
          weight="medium"
          numberOfLines={5}
          expanded={Number(queries?.selected_review_id) === Number(id)}
          style={styles.body}
        />
      ) : (
        <View aria-hidden style={[styles.body, styles.passive]}>
          <Text text={body} size="sm" weight="medium" numberOfLines={2} />
        </View>
      )}
    </View>
  );
};

/**
 * The heart is positioned absolutely and takes no room, so the text can run over it.
 */
const styles = StyleSheet.create({
  card: { gap: 8, marginTop: 8, marginHorizontal: 12, paddingBottom: 19, ...whiteCard },
  heart: { position: 'absolute', right: 0, bottom: 5, pointerEvents: 'none' },
  /** Lets presses through to the card below. */
  passive: { pointerEvents: 'none' },
  body: { marginHorizontal: 14 },
});
