import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DEVICE_WIDTH } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { Text } from '@/elements/Text';
import { ToolPage } from '@/mini-app-shared/ToolPage';
import { Affirmation } from '../reading/Affirmation';
import { LastReading } from '../reading/LastReading';
import { lastTarotReading } from '../reading/lastReadings';
import { ReadingPage, type ReadingSection } from '../reading/ReadingPage';
import type { TarotReading } from '../readings';
import { getSpreadTitle } from '../spreads';
import { trackSpiritualWellness } from '../trackSpiritualWellness';
import { TarotCardDetailModal } from './TarotCardDetailModal';
import { nameSize, TarotCardTile } from './TarotCardTile';

/** The margins and gaps in a row of cards, in points. */
const AROUND_TILES = 60;

type Props = { userId: string; reading: TarotReading };

const TarotReport = ({ userId, reading }: Props) => {
  const { i18n, t } = useI18n('spiritual_wellness');
  const [openCard, setOpenCard] = useState<number>();
  const { cards, spreadType, interpretations } = reading;
  const title = getSpreadTitle(spreadType, i18n);

  const trackView = useEffectEvent(() =>
    trackSpiritualWellness('personal_reading_tarot_report_generated_view', { tarot_type: title }),
  );
  useEffect(() => {
    trackView();
  }, []);

  const tileWidth = (DEVICE_WIDTH - AROUND_TILES) / (spreadType === 'celtic-cross' ? 4 : 3);

  const sections: ReadingSection[] = [
    {
      key: 'cards',
      label: t('tarot.report.your_cards'),
      picture: 'tarot-cards-four.png',
      content: (
        <View style={styles.cards}>
          {cards.map((card, index) => (
            <TarotCardTile
              key={index}
              card={card}
              number={index + 1}
              width={tileWidth}
              nameSize={nameSize(cards, tileWidth)}
              onPress={() => setOpenCard(index)}
            />
          ))}
        </View>
      ),
    },
    {
      key: 'overall',
      label: t('tarot.report.overall_message'),
      picture: 'scroll-paper.png',
      content: <Text text={reading.overallMessage} />,
    },
    {
      key: 'interpretations',
      label: t('tarot.report.interpretations'),
      picture: 'magnifier.png',
      content: interpretations.map(
        ({ content }, index) =>
          content && (
            <View key={index} style={styles.interpretation}>
              <Text text={`${index + 1}. ${cards[index]?.position ?? ''}`} weight="semibold" />
              <Text text={content} />
            </View>
          ),
      ),
    },
    {
      key: 'astrology',
      label: t('tarot.report.astrological'),
      picture: 'eclipse.png',
      content: <Text text={reading.astrologicalConnections} />,
    },
    {
      key: 'guidance',
      label: t('tarot.report.guidance'),
      picture: 'compas.png',
      content: <Text text={reading.guidance} />,
    },
    {
      key: 'affirmation',
      label: t('tarot.report.affirmation'),
      picture: 'message-in-the-bottle.png',
      content: reading.affirmation ? <Affirmation text={reading.affirmation} /> : undefined,
    },
  ];

  return (
    <>
      <ReadingPage
        title={title}
        picture="magic-ball.png"
        sections={sections}
        shared={{ userId, type: 'tarot', data: reading }}
      />
      {openCard !== undefined && (
        <TarotCardDetailModal
          cards={cards}
          cardMeanings={interpretations.map(({ content }) => content)}
          initialCardIndex={openCard}
          spreadType={spreadType}
          onClose={() => setOpenCard(undefined)}
        />
      )}
    </>
  );
};

export const TarotReadingScreen = () => (
  <ToolPage tool="spiritual_wellness" page="tarot_reading">
    {(userId) => (
      <LastReading read={() => lastTarotReading.read(userId)}>
        {(reading) => <TarotReport userId={userId} reading={reading} />}
      </LastReading>
    )}
  </ToolPage>
);

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 6, rowGap: 16 },
  interpretation: { gap: 4 },
});
