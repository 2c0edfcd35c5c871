import { format } from 'date-fns/format';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getDateLocale } from '@/base/texts/dateLocale';
import { useI18n } from '@/base/texts/useI18n';
import { CircleIcon } from '@/elements/CircleIcon';
import { IconButton } from '@/elements/IconButton';
import type { Position } from '@/platform/position/types';
import { captureAirEvent, useAirPage } from '../AirPage';
import { AirWindow } from '../AirWindow';
import '../texts';
import { StationMap } from './StationMap';

type Props = { position: Position; aqi?: number; onAsk: () => void };

/** A small map that opens the large one. */
export const MapTile = ({ position, aqi, onAsk }: Props) => {
  const { i18n, lang } = useI18n();
  const { facts, closeShareSheet } = useAirPage();
  const [isOpen, setOpen] = useState(false);
  const place = `${position.latitude} ${position.longitude}`;

  const openMap = () => {
    if (aqi !== undefined) {
      const { latitude: user_lat, longitude: user_long } = position;
      captureAirEvent('homescreen_maps_widget_click', { ...facts, user_lat, user_long });
      captureAirEvent('aqi_map_view');
    }
    setOpen(true);
  };

  const askFromMap = () => {
    setOpen(false);
    closeShareSheet();
    onAsk();
  };

  return (
    <View style={styles.tile}>
      <StationMap key={place} isTile position={position} aqi={aqi} onPress={openMap} onAsk={onAsk} />
      <IconButton aria-label={i18n.t('aqi.map_title')} style={styles.open} onPress={openMap}>
        <CircleIcon name="search" variant="light" buttonSize={30} iconSize={16} />
      </IconButton>
      <AirWindow
        visible={isOpen}
        title={i18n.t('aqi.map_title')}
        subtitle={format(new Date(), 'EEEE, MMMM d, yyyy', { locale: getDateLocale(lang) })}
        onClose={() => setOpen(false)}
      >
        <StationMap key={place} position={position} aqi={aqi} onAsk={askFromMap} />
      </AirWindow>
    </View>
  );
};

const styles = StyleSheet.create({
  tile: { flex: 1, borderRadius: 16, overflow: 'hidden' },
  open: { position: 'absolute', right: 8, top: 8, zIndex: 1 },
});
