import { StyleSheet, View } from 'react-native';
import { DEVICE_WIDTH } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { heavyShadow } from '@/elements/heavyShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import type { TarotCard } from '../api/spiritualWellnessApiClient';
import { CardPicture } from './CardPicture';

type Props = { card: TarotCard; number: number; meaning: string | undefined };

export const CardDetail = ({ card, number, meaning }: Props) => {
  const { t } = useI18n('spiritual_wellness');
  const direction = card.orientation === 'upright' ? `↑${t('tarot.tarot_upright')}` : `↓${t('tarot.tarot_reversed')}`;
  return (
    <View style={styles.page}>
      <CardPicture card={card} width={DEVICE_WIDTH * 0.6} style={styles.picture} />
      <View style={styles.pills}>
        <View style={[styles.pill, styles.dark]}>
          <Text text={t('tarot.tarot_card_number', { number })} size="sm" weight="semibold" variant="light" />
        </View>
        {card.orientation && (
          <View style={styles.pill}>
            <Text text={direction} size="sm" weight="semibold" />
          </View>
        )}
      </View>
      <Heading text={card.name} size="xxxl" weight="bold" textAlign="center" />
      <Text text={card.position} variant="secondary" textAlign="center" />
      <View style={styles.meaning}>
        <Text text={meaning || t('tarot.tarot_no_interpretation')} size="lg" />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 12, padding: 20 },
  picture: heavyShadow({ blur: 16, y: 8, opacity: 0.25, color: colors.fillBrand }),
  pills: { flexDirection: 'row', gap: 8, marginTop: 8 },
  pill: { paddingHorizontal: 14, paddingVertical: 6, borderRadius: 16, backgroundColor: colors.fillLightGray },
  dark: { backgroundColor: colors.fillDark },
  meaning: { alignSelf: 'stretch', padding: 16, borderRadius: 16, backgroundColor: colors.background },
});
