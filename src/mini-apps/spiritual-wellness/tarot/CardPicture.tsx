import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '@/elements/Picture';
import { colors } from '@/elements/theme';
import type { TarotCard } from '../api/spiritualWellnessApiClient';
import { getTarotCardImageUrl } from '../pictures';

type Props = { card: TarotCard; width: number; style?: StyleProp<ViewStyle> };

/** A card's picture, upside down if the card is reversed. */
export const CardPicture = ({ card, width, style }: Props) => (
  <View style={[styles.frame, { width, height: width / 0.7 }, style]}>
    <Picture
      source={getTarotCardImageUrl(card.nameEn || card.name || '')}
      fallback={null}
      contentFit="contain"
      style={[styles.picture, card.orientation === 'reversed' && styles.reversed]}
    />
  </View>
);

const styles = StyleSheet.create({
  frame: { borderRadius: 8, backgroundColor: colors.borderSpiritualWellness },
  picture: { width: '100%', height: '100%', borderRadius: 8 },
  reversed: { transform: [{ rotate: '180deg' }] },
});
