/*
 * Shows a star, the rate out of five and an arrow in one pressable row. The same rate decides the
 * star's look and the number.
 */
import { Pressable, StyleSheet } from 'react-native';
import { formatRate, starVariant } from '@/catalogue/rates';
import { CircleIcon } from '@/elements/CircleIcon';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';

/**
 * Without `onPress` the row looks the same, but a press does nothing.
 */
type Props = { rate?: number; onPress?: () => void };

/** The average rating, as a link to all reviews. */
export const AllRateButton = ({ rate, onPress }: Props) => (
  <Pressable role="link" style={styles.row} onPress={onPress}>
    <Icon name="rate" variant={starVariant(rate)} />
    <Text text={`${formatRate(rate)}/5`} size="xl" weight="semibold" />
    <CircleIcon name="arrowStrokeRight" variant="light" buttonSize={21} iconSize={12} />
  </Pressable>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
