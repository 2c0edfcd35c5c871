/*
 * Sums up the reviews in a white card: a heading on a gradient band, and below it the average on
 * the left and the number of reviews on the right. Both values may be missing and are then left to
 * the formatters.
 */
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { formatNumber } from '@/catalogue/createNumberFormatter';
import { formatRate } from '@/catalogue/rates';
import { Heading } from '@/elements/Heading';
import { LinearGradient } from '@/elements/LinearGradient';
import { moderateScale } from '@/elements/scaling';
import { roundTop } from '@/elements/shapes';
import { whiteCard } from '@/elements/softShadow';
import { Text } from '@/elements/Text';

/** The average rating and the number of reviews. */
export const TotalScoreCard = ({ rate, numberOfReviews }: { rate?: number; numberOfReviews?: number }) => {
  const { i18n } = useI18n();
  // The average is large and "out of 5" small, so they are separate texts that share a baseline.
  return (
    <View style={styles.card}>
      <LinearGradient colors={['#D9EBFF', '#F4F9FF']} angle={90} style={styles.band}>
        <Heading text={i18n.t('texts.rating_and_reviews')} size="lg" />
      </LinearGradient>
      <View style={styles.row}>
        <View style={styles.rate}>
          <Text text={formatRate(rate)} size="2xxl" weight="bold" variant="brand" />
          <Text text={`${i18n.t('texts.out_of')} 5`} size="sm" weight="medium" />
        </View>
        <Text text={`${formatNumber(numberOfReviews)} ${i18n.t('texts.reviews')}`} size="sm" />
      </View>
    </View>
  );
};

/**
 * `paddingVertical` wins over `padding`, so the row has 10 above and below and 16 at the sides.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 14, ...whiteCard },
  band: { height: moderateScale(40), justifyContent: 'center', paddingHorizontal: 16, ...roundTop(12) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    paddingVertical: 10,
  },
  rate: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
});
