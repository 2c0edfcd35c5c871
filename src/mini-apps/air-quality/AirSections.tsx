/*
 * Lays out one reading from top to bottom: the current card, the picture and map tiles, advice,
 * forecasts, pollutants, the questions card and the sources. Each part depends on its own piece of
 * the reading, so a partial response still gives a useful page. The tiles and the questions card
 * are there in any case. The map is opened by the parent through onOpenMap, and the assistant is
 * opened here.
 */
import { StyleSheet, View } from 'react-native';
import { isKnown } from '@/base/numberFormatter';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { ProgressiveSections } from '@/elements/ProgressiveSections';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import type { Position } from '@/platform/position/types';
import { AirQualityCard } from './AirQualityCard';
import type { AirReading } from './api/airQualityApiClient';
import { DailyForecast } from './forecast/DailyForecast';
import { HourlyForecast } from './forecast/HourlyForecast';
import { MapTile } from './map/MapTile';
import { PollutantDetails } from './PollutantDetails';
import { QuestionsCard } from './QuestionsCard';
import { HealthAdvice } from './report/HealthAdvice';
import { Skyline } from './Skyline';
import { formatClockTime } from './scale/formatValue';
import { toNullableProperties, trackAirQuality, useEventProperties } from './trackAirQuality';
import { useAskAssistant } from './useAskAssistant';

/**
 * Adds a little space above, on top of the gap between sections, so that a heading sits closer to
 * what it introduces.
 */
const Title = ({ text }: { text: string }) => <Heading text={text} style={styles.title} />;

/** The AQI that the town's picture shows if there is no reading. */
const DEFAULT_AQI = 50;

/**
 * The position is used only by the map tile, while the texts use the place's name.
 */
type Props = { position: Position; air: AirReading; place: string; onOpenMap: () => void };

/** All sections about the air at a place. A section is left out if the service sent no data for it. */
export const AirSections = ({ position, air, place, onOpenMap }: Props) => {
  const { t } = useI18n('aqi');
  const properties = useEventProperties();
  const ask = useAskAssistant();
  const { aqi, forecast, pollutants, attributions, time } = air;
  // A missing forecast and an empty one end up as the same empty list, so one length check covers
  // both.
  const hours = forecast?.hourly ?? [];
  const days = forecast?.daily ?? [];
  // The card and the advice need a number, so they are rendered only after this check. The tiles
  // stay: the map tile gets the AQI as it is, and the picture gets a default if there is none.
  const isMeasured = isKnown(aqi);

  // The questions card has no event of its own, so each page that shows it reports the click under
  // its own name before it opens the assistant.
  const askFromPage = () => {
    trackAirQuality(
      'homescreen_got_questions_ask_ruvo_ai_health_assistant_button_click',
      toNullableProperties(properties),
    );
    ask();
  };

  // A heading and its section are separate children with the same condition, so a heading can't
  // appear without its content. The sources need at least one attribution, and the line with their
  // time also needs a timestamp.
  return (
    <ProgressiveSections initialCount={2}>
      {isMeasured && <AirQualityCard aqi={aqi} air={air} place={place} />}
      <View style={styles.tiles}>
        <Skyline aqi={(isMeasured && aqi) || DEFAULT_AQI} />
        <MapTile position={position} aqi={aqi} onOpenMap={onOpenMap} />
      </View>
      {isMeasured && <Title text={t('advice')} />}
      {isMeasured && <HealthAdvice aqi={aqi} air={air} place={place} />}
      {hours.length > 0 && <Title text={t('hourly')} />}
      {hours.length > 0 && <HourlyForecast hours={hours} air={air} />}
      {days.length > 0 && <Title text={t('daily')} />}
      {days.length > 0 && <DailyForecast days={days} />}
      {pollutants && <Title text={t('pollutants')} />}
      {pollutants && <PollutantDetails pollutants={pollutants} />}
      <QuestionsCard onAsk={askFromPage} />
      {attributions !== undefined && attributions.length > 0 && (
        <View style={styles.sources}>
          <Text text={t('sources')} size="xs" variant="secondary" textAlign="center" />
          {time?.iso && (
            <Text
              text={t('sources_updated', { time: formatClockTime(time.iso) })}
              size="xs"
              variant="secondary"
              textAlign="center"
            />
          )}
        </View>
      )}
    </ProgressiveSections>
  );
};

/**
 * The height is set on the row, so both tiles are equally tall whatever they contain.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: 12, height: moderateScale(172) },
  title: { marginTop: 8 },
  sources: { gap: 2 },
});
