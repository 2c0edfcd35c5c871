import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { IconButton } from '@/elements/IconButton';
import { Loader } from '@/elements/Loader';
import { disc } from '@/elements/shapes';
import { softShadow } from '@/elements/softShadow';
import { colors } from '@/elements/theme';
import { useVisitState } from '@/elements/visit/useVisitState';
import { MapView } from '@/platform/map/MapView';
import type { MapViewRef } from '@/platform/map/types';
import type { Position } from '@/platform/position/types';
import type { Station } from '../api/airQualityApiClient';
import { colorOf } from '../scale/bands';
import { trackAirQuality, useEventProperties } from '../trackAirQuality';
import { useAskAssistant } from '../useAskAssistant';
import { AqiPin } from './AqiPin';
import { OwnPin } from './OwnPin';
import { StationSheet } from './StationSheet';
import { formatAqi, parseAqi } from './stations';
import { useStations } from './useStations';

/** The visible height, in degrees of latitude. */
const SPAN = { tile: 0.05, page: 0.5 };
/** More pins would overlap on the small map. */
const MOST_ON_TILE = 10;

type Props = {
  position: Position;
  aqi?: number;
  /** A small static map with only the worst stations. `onPress` is called for a press beside them. */
  isTile?: boolean;
  onPress?: () => void;
  /** Called before the assistant opens, so that the map's window can close. */
  onLeave?: () => void;
};

/** A map of the stations around a place, with their air quality. */
export const StationMap = ({ position, aqi, isTile = false, onPress, onLeave }: Props) => {
  const { t } = useI18n('aqi');
  const properties = useEventProperties();
  const { latitude, longitude } = position;
  const span = isTile ? SPAN.tile : SPAN.page;
  const region = { latitude, longitude, latitudeDelta: span, longitudeDelta: span };
  const map = useRef<MapViewRef>(null);
  const askAssistant = useAskAssistant();
  const { stations, isLoading, searchAt } = useStations(region);
  const [chosen, setChosen] = useVisitState<Station>('station');
  const [isSheetOpen, setSheetOpen] = useVisitState('station is open', false);

  const propertiesOf = ({ aqi: measured, lat, lon, station }: Station) => ({
    station_aqi: parseAqi(measured) ?? null,
    station_name: station?.name,
    station_lat: lat,
    station_long: lon,
    ...properties,
    user_lat: latitude,
    user_long: longitude,
  });

  const press = (station: Station) => {
    trackAirQuality('aqi_map_station_click', propertiesOf(station));
    trackAirQuality('aqi_map_station_details_view', propertiesOf(station));
    setChosen(station);
    setSheetOpen(true);
  };

  const ask = () => {
    if (chosen) {
      const event = 'aqi_map_station_details_ask_ruvo_ai_health_assistant_button_click';
      trackAirQuality(event, propertiesOf(chosen));
    }
    setSheetOpen(false);
    onLeave?.();
    askAssistant();
  };

  return (
    <View style={styles.map}>
      <MapView
        ref={map}
        initialRegion={region}
        isStill={isTile}
        isSatellite={isTile}
        showsUserLocation={!isTile}
        isRotatable={!isTile}
        onPress={onPress}
        onRegionChangeComplete={isTile ? undefined : searchAt}
      >
        {(isTile ? stations.slice(0, MOST_ON_TILE) : stations).map((station) => (
          <AqiPin
            key={station.uid}
            latitude={station.lat}
            longitude={station.lon}
            text={formatAqi(station.aqi)}
            color={colorOf(parseAqi(station.aqi))}
            label={`${station.station?.name ?? ''} ${t('aqi')} ${formatAqi(station.aqi)}`.trim()}
            onPress={() => press(station)}
          />
        ))}
        <OwnPin position={position} aqi={aqi} isTile={isTile} />
      </MapView>
      {isLoading && (
        <View pointerEvents="none" style={isTile ? styles.waiting : styles.searching}>
          <Loader color={isTile ? colors.fillLight : '#666'} />
        </View>
      )}
      {!isTile && (
        <IconButton
          aria-label={t('your_location')}
          style={styles.back}
          onPress={() => map.current?.animateToRegion(region)}
        >
          <Icon name="location" variant="brand" />
        </IconButton>
      )}
      <StationSheet station={chosen} visible={isSheetOpen} onClose={() => setSheetOpen(false)} onAsk={ask} />
    </View>
  );
};

const styles = StyleSheet.create({
  map: { flex: 1, overflow: 'hidden', backgroundColor: colors.fillSecondary },
  waiting: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  searching: {
    position: 'absolute',
    top: 12,
    alignSelf: 'center',
    paddingHorizontal: 14,
    paddingVertical: 7,
    borderRadius: 20,
    backgroundColor: colors.fillLight,
  },
  back: {
    position: 'absolute',
    right: 16,
    bottom: 40,
    ...disc(46),
    backgroundColor: colors.fillLight,
    ...softShadow(10, 2),
  },
});
