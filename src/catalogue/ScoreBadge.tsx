import { StyleSheet, View } from 'react-native';
import type { TextVariant } from '@/elements/colors/variantColor';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { formatRate, getRateFlags, starVariant } from './rates';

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
