import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Bullet } from '@/elements/Bullet';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { Picture } from '@/elements/Picture';
import { roundTop } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { getRiskLevelColor } from '../entryDisplay';
import type { DischargeReport } from './parseReport';

type Props = DischargeReport & {
  imageUri: string | undefined;
  /** Opens the AI assistant. */
  onChatPress: () => void;
  onDeletePress?: () => void;
};

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Heading text={title} size="lg" />
    {children}
  </View>
);

const Words = ({ title, text }: { title: string; text: string }) =>
  text !== '' && (
    <Section title={title}>
      <Text text={text} variant="secondary" />
    </Section>
  );

const Points = ({ title, points }: { title: string; points: string[] }) =>
  points.length > 0 && (
    <Section title={title}>
      {points.map((point, index) => (
        <Bullet key={index} text={point} variant="secondary" />
      ))}
    </Section>
  );

/** A report on a photo, either new or stored. */
export const DischargeAnalysisResultView = ({
  imageUri,
  riskLevel,
  summary,
  keyInsights,
  analysis,
  recommendations,
  onChatPress,
  onDeletePress,
}: Props) => {
  const { t } = useI18n('period_tracker');
  const level = { backgroundColor: getRiskLevelColor(riskLevel) };
  return (
    <>
      <View style={styles.photo}>
        {imageUri ? (
          <>
            <Picture source={imageUri} style={StyleSheet.absoluteFill} />
            <View style={styles.veil}>
              <Text text={`${t('discharge_analyzer.overall_risk_level')}:`} weight="semibold" variant="light" />
              <View style={[styles.level, level]}>
                <Text text={riskLevel.toUpperCase()} size="sm" weight="bold" variant="light" />
              </View>
            </View>
          </>
        ) : (
          <Text text={t('discharge_analysis_details.image_not_available')} variant="secondary" style={styles.missing} />
        )}
      </View>
      <Words title={t('discharge_analyzer.summary')} text={summary} />
      <Points title={t('discharge_analyzer.key_insights')} points={keyInsights} />
      <Words title={t('discharge_analyzer.analysis')} text={analysis} />
      <Points title={t('discharge_analysis_details.recommendations')} points={recommendations} />
      <View style={styles.buttons}>
        <Text text={t('have_questions')} size="sm" variant="secondary" textAlign="center" style={styles.question} />
        <Button text={t('ask_assistant')} size="lg" onPress={onChatPress} />
        {onDeletePress && (
          <Button
            text={t('entry_details.delete_confirm_title')}
            variant="light_flat"
            size="lg"
            onPress={onDeletePress}
          />
        )}
      </View>
      <Text text={t('discharge_analyzer.disclaimer')} size="xs" variant="secondary" textAlign="center" />
    </>
  );
};

const styles = StyleSheet.create({
  photo: { aspectRatio: 4 / 3, ...roundTop(16), overflow: 'hidden', backgroundColor: colors.periodTrackerBackground },
  veil: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'flex-end',
    justifyContent: 'center',
    gap: 8,
    padding: 14,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  level: { paddingHorizontal: 12, paddingVertical: 3, borderRadius: 14 },
  missing: { margin: 'auto' },
  section: { gap: 6 },
  buttons: { gap: 10 },
  question: { fontStyle: 'italic' },
});
