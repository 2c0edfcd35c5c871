import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Bullet } from '@/elements/Bullet';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { asText, asTexts } from '@/mini-app-shared/asText';
import type { PersonalReport } from '../api/spiritualWellnessApiClient';
import { Affirmation } from '../reading/Affirmation';
import { PLACEMENTS, type ReportSection } from './reportSections';

const Block = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.block}>
    <Text text={label} size="lg" weight="semibold" />
    {children}
  </View>
);

type Props = { section: ReportSection; report: PersonalReport };

/** One section of the report. Texts that the report lacks are left out. */
export const PersonalReadingReportSection = ({ section, report }: Props) => {
  const { t } = useI18n('spiritual_wellness');

  if (section.key === 'corePersonality') {
    const core = report.corePersonality;
    const synthesis = asText(core?.synthesis);
    return (
      <>
        {PLACEMENTS.map(([member, text, symbol]) => {
          const placement = core?.[member];
          if (!placement) return null;
          const label = t(`personal_reading.report.${text}`);
          const interpretation = asText(placement.interpretation);
          return (
            <Block key={member} label={`${symbol} ${label}: ${asText(placement.sign) || 'Unknown'}`}>
              {interpretation !== '' && <Text text={interpretation} />}
            </Block>
          );
        })}
        {synthesis !== '' && (
          <View style={styles.synthesis}>
            <Text text={synthesis} />
          </View>
        )}
      </>
    );
  }

  if (section.key === 'summary') {
    const keyInsights = asTexts(report.summary?.keyInsights);
    const affirmations = asTexts(report.summary?.affirmations);
    return (
      <>
        {keyInsights.length > 0 && (
          <Block label={t('personal_reading.report.key_insights')}>
            {keyInsights.map((insight, index) => (
              <Bullet key={index} text={insight} dot={{ weight: 'bold', variant: 'brand' }} />
            ))}
          </Block>
        )}
        {affirmations.length > 0 && (
          <Block label={t('personal_reading.report.your_affirmations')}>
            {affirmations.map((affirmation, index) => (
              <Affirmation key={index} text={affirmation} />
            ))}
          </Block>
        )}
      </>
    );
  }

  const texts = new Map(Object.entries(report[section.key] ?? {}));
  return section.parts.map(([member, text]) => {
    const content = asText(texts.get(member));
    return content ? (
      <Block key={member} label={t(`personal_reading.report.${text}`)}>
        <Text text={content} />
      </Block>
    ) : null;
  });
};

const styles = StyleSheet.create({
  block: { gap: 6 },
  synthesis: { padding: 16, borderRadius: 16, backgroundColor: colors.borderSpiritualWellness },
});
