import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DEVICE_WIDTH } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { SheetHandle } from '@/elements/windows/SheetHandle';
import { SlidingWindow } from '@/elements/windows/SlidingWindow';
import { ToolIllustration } from '@/mini-app-shared/ToolIllustration';
import type { SpreadType, TarotCard } from '../api/spiritualWellnessApiClient';
import { getPictureUrl } from '../pictures';
import { getSpreadTitle, TAROT_SPREADS } from '../spreads';
import { trackSpiritualWellness } from '../trackSpiritualWellness';
import { CardDetail } from './CardDetail';

type Props = {
  cards: TarotCard[];
  cardMeanings: string[];
  initialCardIndex: number;
  spreadType: SpreadType;
  onClose: () => void;
};

/** Shows the cards of a reading one by one, beginning with the one that was pressed. */
export const TarotCardDetailModal = ({ cards, cardMeanings, initialCardIndex, spreadType, onClose }: Props) => {
  const { i18n, t } = useI18n('spiritual_wellness');
  const { top, bottom } = useSafeAreaInsets();
  const [page, setPage] = useState(initialCardIndex);
  const pages = useRef<ScrollView>(null);

  const trackView = useEffectEvent(() => {
    const card = cards[initialCardIndex];
    if (!card) return;
    trackSpiritualWellness('personal_reading_tarot_report_generated_tarot_details_modal_view', {
      tarot_type: TAROT_SPREADS[spreadType]?.analyticsName,
      tarot_card: card.name ?? '',
      tarot_direction: card.orientation ?? 'upright',
    });
  });
  useEffect(() => trackView(), []);

  return (
    <SlidingWindow visible onClose={onClose} style={[styles.window, { paddingTop: top, paddingBottom: bottom }]}>
      <Pressable role="button" aria-label={i18n.t('buttons.close_modal')} onPress={onClose}>
        <SheetHandle />
      </Pressable>
      <View style={styles.header}>
        <ToolIllustration source={getPictureUrl('magic-ball.png')} size={moderateScale(28)} />
        <Heading text={getSpreadTitle(spreadType, i18n)} numberOfLines={1} />
      </View>
      <ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onContentSizeChange={() => pages.current?.scrollTo({ x: initialCardIndex * DEVICE_WIDTH, animated: false })}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / DEVICE_WIDTH))}
      >
        {cards.map((card, index) => (
          <ScrollView key={index} nestedScrollEnabled showsVerticalScrollIndicator={false} style={styles.page}>
            <CardDetail card={card} number={index + 1} meaning={cardMeanings[index]} />
          </ScrollView>
        ))}
      </ScrollView>
      {cards.length > 1 && (
        <View style={styles.strip}>
          <View style={styles.dots} aria-hidden>
            {cards.map((_, index) => (
              <View key={index} style={[styles.dot, index === page && styles.current]} />
            ))}
          </View>
          <Text
            text={t('tarot.tarot_pagination', { current: page + 1, total: cards.length })}
            size="sm"
            variant="secondary"
          />
        </View>
      )}
    </SlidingWindow>
  );
};

const DOT = moderateScale(8);

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: colors.fillLight },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: moderateScale(40),
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.fillLightGray,
  },
  page: { width: DEVICE_WIDTH },
  strip: { alignItems: 'center', gap: 8, paddingVertical: 12 },
  dots: { flexDirection: 'row', gap: 6 },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: colors.textSecondary },
  current: { width: moderateScale(24), backgroundColor: colors.fillBrand },
});
