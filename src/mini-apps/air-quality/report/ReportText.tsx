import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Bullet } from '@/elements/Bullet';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import type { AirReading } from '../api/airQualityApiClient';
import { LungsPicture } from '../LungsPicture';
import { bandOf, isOnYellow } from '../scale/bands';
import { formatWhole } from '../scale/formatValue';
import { parseReportLines, type ReportLine } from './parseReportLines';

const Line = ({ kind, text }: ReportLine) => {
  if (kind === 'heading') return <Heading text={text} weight="bold" style={styles.heading} />;
  if (kind === 'paragraph') return <Text text={text} style={styles.paragraph} />;
  return <Bullet text={text} dot={{ weight: 'bold', variant: 'brand' }} />;
};

const Tile = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.tile}>
    <Text text={label} size="xs" variant="secondary" />
    <Text text={value} size="lg" weight="semibold" numberOfLines={2} />
  </View>
);

type Props = { text: string; aqi: number; air: AirReading; place: string; onAsk: () => void };

export const ReportText = ({ text, aqi, air, place, onAsk }: Props) => {
  const { t } = useI18n('aqi');
  const { temperature, humidity } = air.weather ?? {};
  const [label, value] = isOnYellow(aqi) ? ['#666', '#000'] : ['#FFF', '#FFF'];
  return (
    <View style={styles.report}>
      <View style={styles.card}>
        <Heading text={t('conditions')} size="lg" />
        <View style={styles.tiles}>
          <View style={[styles.tile, { backgroundColor: bandOf(aqi).color }]}>
            <Text text={t('aqi')} size="xs" style={{ color: label }} />
            <Text text={String(aqi)} size="lg" weight="semibold" style={{ color: value }} />
          </View>
          <Tile label={t('location')} value={place} />
          {temperature !== undefined && <Tile label={t('temperature')} value={formatWhole(temperature, '°C')} />}
          {humidity !== undefined && <Tile label={t('humidity')} value={formatWhole(humidity, '%')} />}
        </View>
      </View>
      <View style={styles.card}>
        <View style={styles.title}>
          <Icon name="sparklesFilled" variant="brand" />
          <Heading text={t('personal')} size="lg" variant="brand" />
        </View>
        <View style={styles.lines}>
          {parseReportLines(text).map((line, index) => (
            <Line key={index} {...line} />
          ))}
        </View>
      </View>
      <View style={styles.assistant}>
        <LungsPicture size={130} />
        <Text text={t('report_question')} textAlign="center" style={styles.question} />
        <Button text={t('ask_assistant')} size="lg" onPress={onAsk} />
        <Text text={t('disclaimer')} size="xs" variant="secondary" textAlign="center" />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  report: { gap: 16 },
  card: { gap: 12, padding: 16, borderRadius: 16, backgroundColor: colors.fillLight },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  tile: { flexGrow: 1, flexBasis: '45%', gap: 2, padding: 12, borderRadius: 12, backgroundColor: colors.fillSecondary },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderDefault,
  },
  lines: { gap: 6 },
  heading: { marginTop: 16, marginBottom: 8 },
  paragraph: { marginBottom: 8 },
  assistant: { alignItems: 'center', gap: 12 },
  question: { fontStyle: 'italic' },
});
