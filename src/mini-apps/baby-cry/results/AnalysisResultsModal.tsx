/*
 * Shows one analysis as a sheet of cards, from the main reason down to the disclaimer. The main
 * reason and the disclaimer always appear, while the cards between them depend on what the result
 * contains. Ranking, main reason and runner-up are worked out from the same result by the helpers
 * in `cryTypes`, so the top card and the bars agree. Nothing is kept in state: a new result simply
 * redraws the sheet. Viewing a result and moving on to the chat are both tracked.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { isKnown, numberFormatter, UNKNOWN } from '@/base/numberFormatter';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import type { AnalysisResult } from '../api/babyCryAnalyzerApiClient';
import { Card } from '../Card';
import { FullSheet } from '../FullSheet';
import { trackBabyCryAnalyzer } from '../trackBabyCryAnalyzer';
import { CryPicture } from './CryPicture';
import { cryTypeOf, getRunnerUpResult, mainReasonOf, rankReasons } from './cryTypes';
import { PainLevelIndicator } from './PainLevelIndicator';
import { ReasonBars } from './ReasonBars';

/**
 * Rounds first, so 412.6 becomes "413". The unit is given at the call, because the pitch has one
 * and the number of bursts has none.
 */
const formatWhole = numberFormatter((value) => String(Math.round(value)));

const MainReason = ({ result }: { result: AnalysisResult }) => {
  const { i18n, t } = useI18n('baby_cry_analyzer');
  // A fraction, unlike the scores in `probabilities`, which are already percentages. A confidence
  // of 0.874 is shown as 87, while a runner-up score of 20 is passed on as it is.
  const { confidence } = result;
  // Undefined when the result has neither a `dominantType` nor a known probability. The picture
  // then falls back to discomfort.
  const main = mainReasonOf(result);
  // Undefined unless the second in the ranking reaches 15 and differs from the main reason. With
  // hungry as the main reason, 85 to 15 gives tired as the runner-up, and 86 to 14 gives none.
  const runnerUp = getRunnerUpResult(result);
  const formatConfidence = (percent: number) => t('confidence_percent', { percent });
  // Builds the key at run time: "hungry" with "_description" looks up
  // `cry_types.hungry_description`. The suffixes used below must therefore match the keys in the
  // texts.
  const textOf = (type: string | undefined, part = '') => i18n.find(`baby_cry_analyzer.cry_types.${type}${part}`);
  return (
    <Card style={styles.main}>
      <CryPicture type={cryTypeOf(main)} size={moderateScale(150)} />
      <Heading text={textOf(main)} size="xxxl" weight="bold" textAlign="center" />
      {isKnown(confidence) && (
        <Text text={formatConfidence(Math.round(confidence * 100))} size="lg" weight="semibold" variant="brand" />
      )}
      <Text text={textOf(main, '_description')} textAlign="center" />
      {runnerUp && (
        <>
          <View style={styles.divider}>
            <View style={styles.line} />
            <View style={styles.pill}>
              <Text text={t('also_check_for')} size="xs" weight="medium" variant="secondary" />
            </View>
            <View style={styles.line} />
          </View>
          <View style={styles.second}>
            <View style={styles.grow}>
              <Text text={textOf(runnerUp.type)} size="lg" weight="bold" />
              <Text text={formatConfidence(runnerUp.score)} size="sm" variant="brand" />
              <Text text={textOf(runnerUp.type, '_runner_up')} size="sm" />
            </View>
            <CryPicture type={cryTypeOf(runnerUp.type)} size={moderateScale(72)} />
          </View>
        </>
      )}
    </Card>
  );
};

const SoundFacts = ({ features }: { features: NonNullable<AnalysisResult['audioFeatures']> }) => {
  const { t } = useI18n('baby_cry_analyzer');
  const { pitchMean, rhythmicPattern, cryBurstCount } = features;
  const pattern = rhythmicPattern ? 'rhythmic' : 'irregular';
  // A missing `rhythmicPattern` would otherwise pass for irregular, so it is checked for undefined
  // here. The labels also serve as React keys and must differ from each other in every language.
  const facts = [
    [t('audio_features.pitch'), formatWhole(pitchMean, ' Hz')],
    [t('audio_features.pattern'), rhythmicPattern === undefined ? UNKNOWN : t(`audio_features.${pattern}`)],
    [t('audio_features.burst_count'), formatWhole(cryBurstCount)],
  ];
  return (
    <Card title={t('audio_characteristics')}>
      <View style={styles.facts}>
        {facts.map(([label, value]) => (
          <View key={label} style={styles.fact}>
            <Text text={label} size="xs" variant="secondary" />
            <Text text={value} size="lg" weight="semibold" variant="brand" />
          </View>
        ))}
      </View>
    </Card>
  );
};

const Line = ({ mark, text }: { mark: ReactNode; text: string }) => (
  <View style={styles.row}>
    {mark}
    <Text text={text} style={styles.grow} />
  </View>
);

type Props = {
  result: AnalysisResult;
  onClose: () => void;
  /** Closes the results, and opens the AI assistant. */
  onNavigateToRUVO: () => void;
};

/** Why the baby cries, and what to do about it. */
export const AnalysisResultsModal = ({ result, onClose, onNavigateToRUVO }: Props) => {
  const { t } = useI18n('baby_cry_analyzer');
  const { painLevel, analysisText, recommendations = [], audioFeatures } = result;
  // Runs once for each result object, not on every render. A fresh copy of the same result would
  // count as another view. React takes the returned value as a cleanup, so `resultsView` must
  // return nothing or a cleanup function.
  useEffect(() => trackBabyCryAnalyzer.resultsView(result), [result]);

  // Tracks the press before navigating, as navigating also closes these results.
  const handleRuvoAssistant = () => {
    trackBabyCryAnalyzer.resultsChatWithRuvoAiButtonClick(result);
    onNavigateToRUVO();
  };

  // `Boolean` keeps an empty analysis from ending up as a bare string among the children, since
  // React Native wants strings inside a `Text`. The ranking is checked for length so that no
  // titled card appears without bars.
  return (
    <FullSheet
      title={t('results_title')}
      onClose={onClose}
      footer={
        <>
          <Text text={t('footer_text')} size="xs" variant="secondary" textAlign="center" />
          <Button text={t('chat_with_ruvo')} size="lg" textSize="lg" onPress={handleRuvoAssistant} />
        </>
      }
    >
      <MainReason result={result} />
      {isKnown(painLevel) && (
        <Card>
          <PainLevelIndicator level={painLevel} />
        </Card>
      )}
      {Boolean(analysisText) && (
        <Card title={t('analysis')}>
          <Text text={analysisText} />
        </Card>
      )}
      {rankReasons(result).length > 0 && (
        <Card title={t('all_possibilities')}>
          <ReasonBars result={result} />
        </Card>
      )}
      {recommendations.length > 0 && (
        <Card title={t('recommendations')}>
          {recommendations.map((text) => (
            <Line key={text} text={text} mark={<Icon name="checkmarkCircleFilled" color={colors.fillSuccess} />} />
          ))}
        </Card>
      )}
      {audioFeatures && <SoundFacts features={audioFeatures} />}
      <Card title={t('disclaimer_title')}>
        <Line text={t('disclaimer.point_1')} mark={<View style={styles.dot} />} />
        <Line text={t('disclaimer.point_2')} mark={<View style={styles.dot} />} />
        <Line text={t('disclaimer.point_3')} mark={<View style={styles.dot} />} />
      </Card>
    </FullSheet>
  );
};

/**
 * Each fact takes half the width, so the third wraps onto a second row. The space between columns
 * is padding inside the facts, because a column gap on top of two halves would exceed the full
 * width and put each fact on its own row.
 */
const styles = StyleSheet.create({
  main: { alignItems: 'center' },
  grow: { flex: 1 },
  divider: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', marginTop: 8 },
  line: { flex: 1, height: 1, backgroundColor: colors.borderDefault },
  pill: {
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.borderDefault,
  },
  second: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: 12,
    padding: 12,
    borderRadius: 14,
    backgroundColor: colors.fillPrimary,
  },
  row: { flexDirection: 'row', gap: 10 },
  dot: { width: 6, height: 6, marginTop: 7, borderRadius: 3, backgroundColor: colors.fillBrand },
  facts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  fact: { width: '50%', paddingRight: 8 },
});
