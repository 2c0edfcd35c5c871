import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { Loader } from '@/elements/Loader';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { Modal } from '@/elements/windows/Modal';
import type { Station } from '../api/airQualityApiClient';
import { useStationDetails } from '../api/airQueries';
import { QuestionsCard } from '../QuestionsCard';
import { bandOf, isOnYellow } from '../scale/bands';
import { formatOneDecimal, formatWhole } from '../scale/formatValue';
import { formatAqi, parseAqi } from './stations';

type TileProps = { label: string; value?: string; unit?: string; isLoading: boolean };

const Tile = ({ label, value, unit, isLoading }: TileProps) => {
  const { t } = useI18n('aqi');
  return (
    <View style={styles.tile}>
      <Text text={label} size="xss" variant="secondary" textAlign="center" numberOfLines={2} />
      {isLoading ? (
        <Loader />
      ) : (
        <Text weight="semibold" textAlign="center">
          {value ?? t('not_available')}
          {value && unit ? <Text text={` ${unit}`} size="xxss" variant="secondary" /> : null}
        </Text>
      )}
    </View>
  );
};

type Props = { station?: Station; visible: boolean; onClose: () => void; onAsk: () => void };

/** The air quality at a station, and the weather there. */
export const StationSheet = ({ station, visible, onClose, onAsk }: Props) => {
  const { t } = useI18n('aqi');
  const { data, isLoading, isError } = useStationDetails(station?.uid ?? '', visible);
  const { temperature, humidity, windSpeed } = data?.data?.weather ?? {};
  const aqi = parseAqi(station?.aqi) ?? Number.NaN;
  const isYellow = isOnYellow(aqi);

  return (
    <Modal
      visible={visible}
      title={t('station', { name: station?.station?.name })}
      modalControls={{ modalOptionsContainerStyle: styles.sheet }}
      onRequestClose={onClose}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.tiles}>
          <View style={[styles.tile, { backgroundColor: bandOf(aqi).gradient[0] }]}>
            <Text text={t('aqi')} size="xss" variant={isYellow ? 'secondary' : 'light'} textAlign="center" />
            <Text
              text={station && formatAqi(station.aqi)}
              weight="semibold"
              variant={isYellow ? 'primary' : 'light'}
              textAlign="center"
            />
          </View>
          <Tile
            label={t('temperature')}
            value={temperature ? formatWhole(temperature, '°C') : undefined}
            isLoading={isLoading}
          />
          <Tile label={t('humidity')} value={humidity ? formatWhole(humidity, '%') : undefined} isLoading={isLoading} />
          <Tile
            label={t('wind_speed')}
            value={windSpeed ? formatOneDecimal(windSpeed) : undefined}
            unit={t('kmh')}
            isLoading={isLoading}
          />
        </View>
        {isError && !isLoading && (
          <View style={styles.error}>
            <Icon name="closeCircle" variant="error" />
            <Text text={t('station_error')} variant="error" style={styles.grow} />
          </View>
        )}
        <QuestionsCard onAsk={onAsk} />
      </ScrollView>
    </Modal>
  );
};

const styles = StyleSheet.create({
  sheet: { backgroundColor: colors.fillPrimary },
  content: { gap: 14, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 20 },
  tiles: { flexDirection: 'row', gap: 8 },
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
    paddingHorizontal: 4,
    paddingVertical: 10,
    borderRadius: 12,
    backgroundColor: '#DDEAF7',
  },
  error: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.fillLightestError,
  },
  grow: { flex: 1 },
});
