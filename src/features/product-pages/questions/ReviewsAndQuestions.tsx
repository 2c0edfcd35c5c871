/*
 * Stacks up to three sections in one product card, each with a heading above a sideways row of
 * tiles, and ends with the button for asking. Reviews and articles disappear when their quantity
 * is 0 or missing, but the section for questions stays and shows a plain heading without a count
 * or link. The headings of reviews and questions start to load their modal when a finger goes
 * down, so that it has a head start when the press opens it. No state is kept here: the data comes
 * in through `attributes`, and asking is left to `onAsk`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { ProductResponse } from '@/api/packages/fetchProduct';
import { DEVICE_WIDTH } from '@/base/config';
import { openRoute } from '@/base/routes/navigation';
import { preloadRoute } from '@/base/routes/preloadRoute';
import { useI18n } from '@/base/texts/useI18n';
import { useProductThemeVariant } from '@/catalogue/product/productTheme';
import { withCount } from '@/catalogue/withCount';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { CardTitle, ProductPageCard } from '../product/ProductPageCard';
import { AskQuestionButton } from './AskQuestionButton';
import { FaqCard } from './FaqCard';
import { RelatedContentCard } from './RelatedContentCard';
import { ReviewTile } from './ReviewTile';
import { TileRow } from './TileRow';

type Attributes = ProductResponse['data']['attributes'];

type Props = { attributes: Attributes; packageId: number; onAsk: () => void };

/** The reviews of a package, articles related to it, and questions about it. */
export const ReviewsAndQuestions = ({ attributes, packageId, onAsk }: Props) => {
  const { i18n } = useI18n();
  const { textPrimaryVariant } = useProductThemeVariant();
  // The headings count with these quantities, while the tiles come from the arrays in
  // `attributes`, so the two numbers need not be equal.
  const { reviews_quantity, reviews_avg_rate, related_content_quantity, faq_quantity } = attributes;
  // `Boolean` matters in the conditions: a bare `0 && …` gives 0, which React Native would try to
  // draw as text outside of a `Text`. The rate uses a ternary with `null` for the same reason.
  return (
    <ProductPageCard style={styles.card}>
      {Boolean(reviews_quantity) && (
        <View>
          <Pressable
            role="link"
            style={styles.heading}
            onPressIn={() => preloadRoute('reviews_modal')}
            onPress={() => openRoute('reviews_modal', { package_id: packageId })}
          >
            <CardTitle text={withCount(i18n.t('texts.reviews'), reviews_quantity)} hasMore>
              {reviews_avg_rate ? (
                <View style={styles.rate}>
                  <Icon name="rate" variant="score" />
                  <Text text={`${reviews_avg_rate}/5`} size="xl" weight="semibold" variant={textPrimaryVariant} />
                </View>
              ) : null}
            </CardTitle>
          </Pressable>
          <TileRow
            data={attributes.package_reviews}
            width={REVIEW}
            gap={8}
            renderItem={({ id, attributes: { body, rate } }) => (
              <ReviewTile id={Number(id)} body={body} rate={rate} packageId={packageId} />
            )}
          />
        </View>
      )}
      {Boolean(related_content_quantity) && (
        <View>
          <View style={styles.heading}>
            <CardTitle text={withCount(i18n.t('texts.articles'), related_content_quantity)} />
          </View>
          <TileRow
            data={attributes.related_contents}
            width={ARTICLE}
            gap={12}
            renderItem={(article) => <RelatedContentCard {...article.attributes} />}
          />
        </View>
      )}
      <View>
        {faq_quantity ? (
          <>
            <Pressable
              role="link"
              style={styles.heading}
              onPressIn={() => preloadRoute('faq_modal')}
              onPress={() => openRoute('faq_modal', { id: packageId })}
            >
              <CardTitle text={withCount(i18n.t('texts.ask_everyone'), faq_quantity)} hasMore />
            </Pressable>
            <TileRow
              data={attributes.frequently_asked_questions}
              width={QUESTION}
              gap={14}
              renderItem={(item) => (
                <FaqCard question={item.attributes} questionNumberOfLines={2} answerNumberOfLines={3} />
              )}
            />
          </>
        ) : (
          <View style={styles.heading}>
            <CardTitle text={i18n.t('texts.ask_everyone')} />
          </View>
        )}
      </View>
      <AskQuestionButton onPress={onAsk} />
    </ProductPageCard>
  );
};

/** The widths of the tiles. They leave a part of the next tile visible. */
const REVIEW = DEVICE_WIDTH * 0.875 - 64;
/**
 * On a device 390 wide this gives 308.1 - 56 = 252.1. With the row's padding of 12 and the gap of
 * 12, the second article starts at 276.1.
 */
const ARTICLE = DEVICE_WIDTH * 0.79 - 56;
/**
 * On the same device: 354.9 - 64 = 290.9, so the second question starts at 12 + 290.9 + 14 =
 * 316.9. These widths are worked out once, when the module loads.
 */
const QUESTION = DEVICE_WIDTH * 0.91 - 64;

/**
 * The heading's left padding equals the padding of `TileRow`, so a title lines up with the first
 * tile.
 */
const styles = StyleSheet.create({
  card: { gap: 20 },
  heading: { paddingLeft: 12, paddingRight: 16 },
  rate: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
