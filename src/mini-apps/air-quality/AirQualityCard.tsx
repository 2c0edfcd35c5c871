/*
 * Draws the current reading as a card on the gradient of its band: the AQI, the band's face and
 * texts, the main pollutant, the weather, and the time and place. The AQI picks the band and the
 * text tones, and the rest comes from the reading. A press on the number reports a click and opens
 * the window that explains the scale, whose visibility is kept here.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import type { IconName } from '@/elements/iconNames';
import { LinearGradient } from '@/elements/LinearGradient';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { AQIInfoModalComponent } from './AQIInfoModalComponent';
import type { AirReading } from './api/airQualityApiClient';
import { BandFace } from './BandFace';
import { bandOf, isOnYellow } from './scale/bands';
import { formatClockTime, formatOneDecimal, formatWhole, windArrowStyle } from './scale/formatValue';
import { mainPollutant } from './scale/pollutants';
import { trackAirQuality, useEventProperties } from './trackAirQuality';

/**
 * The text and icon variants that the card uses on a coloured background.
 */
type Tone = 'light' | 'primary' | 'weak';

/**
 * A turn is a style for the icon alone, so the arrow can point along the wind while its text stays
 * level.
 */
type ItemProps = { icon: IconName; text: string; tone: Tone; turn?: ReturnType<typeof windArrowStyle> };

/**
 * The icon and the text share one tone, so both stay readable on the same background.
 */
const Item = ({ icon, text, tone, turn }: ItemProps) => (
  <View style={styles.item}>
    <Icon name={icon} size={16} variant={tone} style={turn} />
    <Text text={text} size="sm" weight="medium" variant={tone} />
  </View>
);

/**
 * The AQI is passed apart from the reading because it has to be a number here, while the reading
 * may lack one.
 */
type Props = { aqi: number; air: AirReading; place: string };

/** The current AQI and weather, in the colours of the AQI's band. */
export const AirQualityCard = ({ aqi, air, place }: Props) => {
  const { t } = useI18n('aqi');
  const properties = useEventProperties();
  // The window stays mounted and is only shown or hidden by this flag. It is rendered beside the
  // card and not in it, since the card clips its content.
  const [isScaleOpen, setScaleOpen] = useState(false);
  // The band supplies the gradient, the face and the keys of both texts, so they can't disagree
  // with each other.
  const band = bandOf(aqi);
  // Light text would be hard to read on yellow, so both tones switch together. The first is for
  // the values and the second for the labels, which are weaker on yellow and equally light on the
  // other bands.
  const [value, label]: [Tone, Tone] = isOnYellow(aqi) ? ['primary', 'weak'] : ['light', 'light'];
  // Gets the reading's own main pollutant along with the measured values, and returns the name,
  // value and unit for the line below. The trim there removes the space that is left over if one
  // end of that line is empty.
  const pollutant = mainPollutant(air.dominentpol, air.pollutants);
  // The weather may be missing from a reading. The empty object keeps the destructuring from
  // throwing, and the whole row is then left out.
  const { temperature, windSpeed, windDirection, humidity } = air.weather ?? {};

  const openScale = () => {
    trackAirQuality('homescreen_aqi_info_click', properties);
    setScaleOpen(true);
  };

  // The gradient comes first because later siblings are drawn over it. It fills the card
  // absolutely, so it takes no part in the layout and the content decides the card's height.
  return (
    <View>
      <View style={styles.card}>
        <LinearGradient
          colors={band.gradient}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.top}>
          <Pressable
            role="button"
            aria-label={`${t('us_aqi')} ${aqi}`}
            style={[styles.glass, styles.number]}
            onPress={openScale}
          >
            <Text text={String(aqi)} size="2xxl" weight="bold" variant={value} />
            <View style={styles.item}>
              <Text text={t('us_aqi')} size="sm" variant={label} />
              <Icon name="attention" size={14} variant={label} />
            </View>
          </Pressable>
          <View style={styles.band}>
            <View style={styles.level}>
              <BandFace band={band} size={moderateScale(36)} />
              <Text text={t(`band.${band.id}`)} size="lg" weight="semibold" variant={value} style={styles.grow} />
            </View>
            <Text text={t(`about.${band.id}`)} size="sm" variant={label} />
          </View>
        </View>
        <View style={styles.glass}>
          <Text text={t('main_pollutant')} size="sm" variant={label} />
          <Text
            text={`${pollutant.name} ${formatOneDecimal(pollutant.value, ` ${pollutant.unit}`)}`.trim()}
            weight="semibold"
            variant={value}
          />
        </View>
        {air.weather && (
          <View style={styles.weather}>
            {temperature ? <Item icon="thermometerOutline" text={formatWhole(temperature, '°')} tone={value} /> : null}
            {windSpeed ? (
              <Item
                icon="navigationArrow"
                text={formatOneDecimal(windSpeed, ` ${t('kmh')}`)}
                tone={value}
                turn={windArrowStyle(windDirection)}
              />
            ) : null}
            {humidity ? <Item icon="droplet" text={formatWhole(humidity, '%')} tone={value} /> : null}
          </View>
        )}
        <View style={styles.foot}>
          <Text text={t('updated_at', { time: formatClockTime(air.time?.iso) })} size="xs" variant={label} />
          <View style={[styles.item, styles.place]}>
            <Icon name="marker" size={14} variant={label} />
            <Text text={place} size="xs" variant={label} numberOfLines={1} style={styles.shrink} />
          </View>
        </View>
      </View>
      <AQIInfoModalComponent visible={isScaleOpen} onClose={() => setScaleOpen(false)} />
    </View>
  );
};

/**
 * Hiding the overflow cuts the gradient to the card's round corners. Both the place's row and its
 * text may shrink, so a long name is cut to one line and leaves room for the time.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 20, overflow: 'hidden' },
  top: { flexDirection: 'row', gap: 12 },
  glass: { paddingHorizontal: 14, paddingVertical: 10, borderRadius: 14, backgroundColor: colors.glassLight },
  number: { alignItems: 'center', justifyContent: 'center', minWidth: 108 },
  band: { flex: 1, justifyContent: 'center', gap: 6 },
  level: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grow: { flex: 1 },
  shrink: { flexShrink: 1 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  weather: { flexDirection: 'row', justifyContent: 'space-around' },
  foot: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  place: { flexShrink: 1 },
});
