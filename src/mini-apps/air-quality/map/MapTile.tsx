import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { CircleIcon } from '@/elements/CircleIcon';
import { IconButton } from '@/elements/IconButton';
import type { Position } from '@/platform/position/types';
import { areaOf } from '../areaOf';
import { trackAirQuality, useEventProperties } from '../trackAirQuality';
import { StationMap } from './StationMap';

type Props = { position: Position; aqi?: number; onOpenMap: () => void };

/** A small map that opens the large one. */
export const MapTile = ({ position, aqi, onOpenMap }: Props) => {
  const { t } = useI18n('aqi');
  const properties = useEventProperties();
  const { latitude, longitude } = position;

  const openMap = () => {
    if (aqi !== undefined) {
      trackAirQuality('homescreen_maps_widget_click', { ...properties, user_lat: latitude, user_long: longitude });
      trackAirQuality('aqi_map_view');
    }
    onOpenMap();
  };

  return (
    <View style={styles.tile}>
      <StationMap key={areaOf(position)} isTile position={position} aqi={aqi} onPress={openMap} />
      <IconButton aria-label={t('map_title')} style={styles.open} onPress={openMap}>
        <CircleIcon name="search" variant="light" buttonSize={30} iconSize={16} />
      </IconButton>
    </View>
  );
};

const styles = StyleSheet.create({
  tile: { flex: 1, borderRadius: 16, overflow: 'hidden' },
  open: { position: 'absolute', right: 8, top: 8, zIndex: 1 },
});
