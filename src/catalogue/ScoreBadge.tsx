import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import type { TextVariant } from '@/elements/colors/variantColor';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { formatRate, getRateFlags, starVariant } from './rates';

/** Formats a rating for screen readers. */
export const useFormatScore = () => {
  const { i18n } = useI18n();
  return (score: number | undefined) =>
    score ? `${i18n.t('texts.review_scores')} ${formatRate(score)}` : i18n.t('texts.no_rating');
};

type Props = { score: number | undefined; maxScore?: number; size?: number; variant?: TextVariant };

const textVariant = (score: number | undefined) => {
  const { isRateZero, isRateLow } = getRateFlags(score);
  if (isRateZero) return 'secondary';
  return isRateLow ? 'brand' : 'emphasis';
};

export const ScoreBadge = ({ score, maxScore, size = 13, variant = textVariant(score) }: Props) => (
  <View style={styles.row}>
    <Icon name="rate" size={size} variant={starVariant(score)} />
    <Text text={`${formatRate(score)}${score && maxScore ? `/${maxScore}` : ''}`} size="sm" variant={variant} />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
