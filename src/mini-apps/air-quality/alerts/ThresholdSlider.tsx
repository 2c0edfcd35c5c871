import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { RangeSlider } from '@/elements/slider/RangeSlider';
import { Text } from '@/elements/Text';
import { BandFace } from '../BandFace';
import { bandOf } from '../scale/bands';

const MAX_AQI = 500;

type Props = { name: string; value: number; onChange: (value: number) => void };

/** Sets the AQI at which the user gets an alert. */
export const ThresholdSlider = ({ name, value, onChange }: Props) => {
  const { t } = useI18n('aqi');
  const band = bandOf(value);
  const color = { color: band.color };
  const aqi = t('aqi');
  return (
    <View style={styles.block}>
      <View style={styles.value}>
        <BandFace band={band} size={44} />
        <Text text={String(value)} size="xxxl" weight="bold" style={color} />
      </View>
      <View style={styles.labels}>
        <Text text={`${aqi} 0`} size="xs" variant="secondary" />
        <Text text={t(`band.${band.id}`)} size="sm" weight="semibold" textAlign="center" style={[styles.band, color]} />
        <Text text={`${aqi} ${MAX_AQI}`} size="xs" variant="secondary" />
      </View>
      <RangeSlider
        min={0}
        max={MAX_AQI}
        step={10}
        low={value}
        names={[name]}
        format={(at) => `${aqi} ${at}`}
        color={band.color}
        onChange={onChange}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  block: { gap: 10 },
  value: { alignItems: 'center', gap: 4 },
  labels: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  band: { flexShrink: 1 },
});
