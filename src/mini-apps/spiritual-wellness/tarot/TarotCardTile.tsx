import { Pressable, StyleSheet, View } from 'react-native';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import type { TextSize } from '@/elements/fontStyles';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import type { TarotCard } from '../api/spiritualWellnessApiClient';
import { CardPicture } from './CardPicture';

/** The approximate width of a letter in points. */
const LETTER = 7.5;

/**
 * All names are small if one of their words would be wider than its card and break in the middle. Thai isn't checked, as it may
 * break anywhere.
 */
export const nameSize = (cards: TarotCard[], width: number) =>
  cards.some(({ name }) => name?.match(/[a-z]+/gi)?.some(({ length }) => length * LETTER > width)) ? 'xxss' : 'sm';

type Props = {
  card: TarotCard;
  number: number;
  width: number;
  nameSize: TextSize;
  onPress: () => void;
};

export const TarotCardTile = ({ card, number, width, nameSize: size, onPress }: Props) => (
  <Pressable role="button" style={dimWhenPressed([styles.tile, { width }])} onPress={onPress}>
    <CardPicture card={card} width={width} />
    <View style={styles.number}>
      <Text text={String(number)} size="xxss" weight="semibold" variant="light" />
    </View>
    <Text text={card.position} size="xxss" variant="secondary" textAlign="center" numberOfLines={2} />
    <Text text={card.name} size={size} weight="semibold" textAlign="center" numberOfLines={2} />
    {card.orientation && (
      <View style={styles.arrow} aria-hidden>
        <Text text={card.orientation === 'upright' ? '↑' : '↓'} size="xs" />
      </View>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: 4 },
  number: { position: 'absolute', top: 4, right: 4, ...disc(18), backgroundColor: '#000' },
  arrow: {
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: colors.borderSpiritualWellness,
  },
});
