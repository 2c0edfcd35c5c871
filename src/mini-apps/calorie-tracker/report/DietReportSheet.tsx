import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Bullet } from '@/elements/Bullet';
import { Heading } from '@/elements/Heading';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { Modal } from '@/elements/windows/Modal';
import { AssistantFace } from '@/entries/drawings/AssistantFace';
import type { DietReport } from '../api/calorieTrackerApiClient';

/** Thai reports have the risk level in Thai, all others in English. */
const RISK_COLORS: Record<string, string> = {
  low: '#4CAF50',
  ต่ำ: '#4CAF50',
  moderate: '#FF9800',
  ปานกลาง: '#FF9800',
  high: '#F44336',
  สูง: '#F44336',
};

const Part = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.part}>
    <Heading text={title} size="lg" />
    {children}
  </View>
);

type Props = { visible: boolean; report?: DietReport; onClose: () => void };

export const DietReportSheet = ({ visible, report, onClose }: Props) => {
  const { t } = useI18n('calories');
  const { riskLevel, summary, keyInsights, analysis, recommendations } = report ?? {};
  const risk = riskLevel || 'unknown';
  return (
    <Modal
      visible={visible}
      title={t('report.title')}
      titleIcon={<AssistantFace size={28} />}
      modalControls={{ modalOptionsContainerStyle: styles.sheet }}
      onRequestClose={onClose}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.risk}>
          <Text text={t('report.risk')} size="lg" weight="semibold" style={styles.grow} />
          <View style={[styles.badge, { backgroundColor: RISK_COLORS[risk] ?? '#666' }]}>
            <Text text={risk.toUpperCase()} size="xs" weight="bold" variant="light" />
          </View>
        </View>
        {summary ? (
          <Part title={t('report.summary')}>
            <Text text={summary} />
          </Part>
        ) : null}
        {keyInsights?.length ? (
          <Part title={t('report.insights')}>
            {keyInsights.map((text) => (
              <Bullet key={text} text={text} dot={{ weight: 'bold', variant: 'brand' }} />
            ))}
          </Part>
        ) : null}
        {analysis?.length ? (
          <Part title={t('report.analysis')}>
            {analysis.map(({ title, points }, index) => (
              <View key={index} style={styles.part}>
                {title ? <Text text={title} size="lg" weight="bold" /> : null}
                {points?.map((text) => (
                  <Bullet key={text} text={text} dot={{ weight: 'bold', variant: 'secondary' }} />
                ))}
              </View>
            ))}
          </Part>
        ) : null}
        {recommendations?.length ? (
          <Part title={t('report.recommendations')}>
            {recommendations.map(({ title, description }, index) => (
              <View key={index} style={styles.advice}>
                <Text text={title ?? ''} weight="bold" />
                <Text text={description ?? ''} />
              </View>
            ))}
          </Part>
        ) : null}
        <View style={styles.warning}>
          <Text text={t('report.disclaimer')} size="sm" textAlign="center" />
        </View>
      </ScrollView>
    </Modal>
  );
};

const styles = StyleSheet.create({
  sheet: { height: '90%' },
  content: { gap: 20, padding: 16 },
  risk: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: { paddingHorizontal: 12, paddingVertical: 5, borderRadius: 12 },
  part: { gap: 8 },
  grow: { flex: 1 },
  advice: {
    gap: 2,
    padding: 12,
    borderLeftWidth: 4,
    borderRadius: 8,
    borderLeftColor: colors.borderBrand,
    backgroundColor: colors.fillPrimary,
  },
  warning: { padding: 14, borderRadius: 12, backgroundColor: '#FFF8E1' },
});
