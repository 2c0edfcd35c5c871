import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { usePullToRefresh } from '@/elements/lists/usePullToRefresh';
import { ScrollView } from '@/elements/ScrollView';
import { roundTop } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { ToolAction } from '@/mini-app-shared/ToolAction';
import { ToolHeader } from '@/mini-app-shared/ToolHeader';
import { ToolPage } from '@/mini-app-shared/ToolPage';
import { AnalyzingModal } from './AnalyzingModal';
import { BabyCryAnalyzerSettingsModal } from './credits/BabyCryAnalyzerSettingsModal';
import { Nursery } from './drawings/Nursery';
import { WhiteNoiseModal } from './noise/WhiteNoiseModal';
import { RecordControl } from './record/RecordControl';
import { useCryAnalysis } from './record/useCryAnalysis';
import { AnalysisResultsModal } from './results/AnalysisResultsModal';
import { trackBabyCryAnalyzer } from './trackBabyCryAnalyzer';
import { useCreditAccount } from './useCreditAccount';

const CryAnalyzer = ({ userId }: { userId: string }) => {
  const { t } = useI18n('baby_cry_analyzer');
  const bottom = useBottomPadding();
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const { credits, dailyUsageCount, referral, refresh } = useCreditAccount(userId);
  const { isRecording, recordingDuration, isBusy, isAnalyzing, result, dropResult, pressRecord } =
    useCryAnalysis(userId);
  const [areCreditsOpen, setCreditsOpen] = useState(false);
  const [isNoiseOpen, setNoiseOpen] = useState(false);
  const refreshControl = usePullToRefresh(refresh);

  const openCredits = () => {
    trackBabyCryAnalyzer.homescreenSettingsIconClick();
    setCreditsOpen(true);
  };
  const openNoise = () => {
    trackBabyCryAnalyzer.homescreenWhiteNoiseGeneratorButtonClick();
    setNoiseOpen(true);
  };
  const askAssistant = () => {
    dropResult();
    openRoute('chat', { screen: 'pediatrics', params: { message: t('ruvo_chat_prompt') } });
  };

  return (
    <View style={styles.page}>
      <ToolHeader title={t('title')}>
        <ToolAction isBare icon="settings" label={t('settings.title')} onPress={openCredits} />
      </ToolHeader>
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={refreshControl}
        contentContainerStyle={[styles.content, bottom]}
      >
        <View style={[styles.band, { minHeight: Math.min(BAND, height - top - RECORDER) }]}>
          <Nursery isMoving={!isRecording} />
          <View style={[StyleSheet.absoluteFill, styles.shade]} />
          <Text text={t('main_instruction')} weight="bold" variant="light" style={styles.title} />
          <Text text={t('sub_instruction')} size="lg" variant="light" />
        </View>
        <View style={styles.panel}>
          <RecordControl
            isRecording={isRecording}
            recordingDuration={recordingDuration}
            isBusy={isBusy || isAnalyzing}
            onPress={pressRecord}
          />
          {!isRecording && (
            <View style={styles.noise}>
              <Text text={t('white_noise.cta_label')} variant="secondary" textAlign="center" />
              <Button
                text={t('white_noise.try_generator')}
                size="lg"
                variant="light_flat"
                textWeight="semibold"
                onPress={openNoise}
              />
            </View>
          )}
        </View>
      </ScrollView>
      <AnalyzingModal visible={isAnalyzing} />
      <WhiteNoiseModal visible={isNoiseOpen} onClose={() => setNoiseOpen(false)} />
      {areCreditsOpen && (
        <BabyCryAnalyzerSettingsModal
          credits={credits}
          dailyUsageCount={dailyUsageCount}
          referral={referral}
          onClose={() => setCreditsOpen(false)}
        />
      )}
      {result && <AnalysisResultsModal result={result} onClose={dropResult} onNavigateToRUVO={askAssistant} />}
    </View>
  );
};

export const BabyCryAnalyzerHomeScreen = () => {
  useEffect(() => trackBabyCryAnalyzer.homescreenView(), []);
  return <ToolPage tool="baby_cry_analyzer">{(userId) => <CryAnalyzer userId={userId} />}</ToolPage>;
};

const BAND = 420;

/** Height of all else that must be visible during a recording: the header, the button and the text below it. */
const RECORDER = 400;
const CORNER = 20;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  content: { flexGrow: 1 },
  band: { gap: 8, paddingTop: 28, paddingBottom: 26, paddingHorizontal: 20 },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  title: { fontSize: 36, lineHeight: 52 },
  panel: {
    marginTop: -10,
    gap: 24,
    paddingTop: 28,
    paddingHorizontal: 20,
    ...roundTop(CORNER),
    backgroundColor: colors.background,
  },
  noise: { gap: 10 },
});
