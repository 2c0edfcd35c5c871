import { StyleSheet, View } from 'react-native';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';

/** A low rating has a star of its own colour. */
export const isLowRate = (rate: number) => rate >= 1 && rate <= 2;

type Props = { score: number; maximum?: number; variant?: string; starSize?: number };

/** A star and a score. */
export const ScoreBadge = ({ score, maximum, variant = 'emphasis', starSize = 15 }: Props) => (
  <View style={styles.row}>
    <Icon name="rate" size={starSize} variant={isLowRate(score) ? 'brand' : 'score'} />
    <Text text={maximum ? `${score}/${maximum}` : score.toFixed(1)} size="xs" weight="medium" variant={variant} />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 3 } });
