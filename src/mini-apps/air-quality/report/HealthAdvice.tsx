import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import type { AirReading } from '../api/airQualityApiClient';
import { bandOf } from '../scale/bands';
import { toNullableProperties, trackAirQuality, useEventProperties } from '../trackAirQuality';
import { AirReportModal } from './AirReportModal';

type Props = { aqi: number; air: AirReading; place: string };

/** Tips for the current air quality, and a button for a detailed report. */
export const HealthAdvice = ({ aqi, air, place }: Props) => {
  const { t } = useI18n('aqi');
  const properties = useEventProperties();
  const [isReportOpen, setReportOpen] = useState(false);

  const openReport = () => {
    trackAirQuality('homescreen_get_detailed_recommendations_button_click', toNullableProperties(properties));
    setReportOpen(true);
  };

  return (
    <View>
      <View style={styles.card}>
        {bandOf(aqi).tips.map(({ id, sign }) => (
          <View key={id} style={styles.tip}>
            <View aria-hidden style={styles.sign}>
              <Text text={sign} size="xl" />
            </View>
            <View style={styles.texts}>
              <Text text={t(`tip.${id}`)} weight="bold" />
              <Text text={t(`tip.${id}_text`)} size="sm" variant="secondary" />
            </View>
          </View>
        ))}
        <Button
          text={t('get_report')}
          size="lg"
          textNumberOfLines={2}
          before={<Icon name="sparklesFilled" size={18} variant="light" />}
          onPress={openReport}
        />
      </View>
      <AirReportModal visible={isReportOpen} aqi={aqi} air={air} place={place} onClose={() => setReportOpen(false)} />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { gap: 14, padding: 16, borderRadius: 16, backgroundColor: colors.fillLight },
  tip: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  sign: { ...disc(44), backgroundColor: colors.fillSecondary },
  texts: { flex: 1, gap: 2 },
});
