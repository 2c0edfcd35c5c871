import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { EventProperties } from '@/base/analytics/withLinkTags';
import type { AnalysisResult } from './api/babyCryAnalyzerApiClient';

const track = (event: string, properties?: EventProperties) => {
  captureAnalyticsEvent(`baby_cry_analyzer_${event}`, properties);
};

const ofResult =
  (event: string) =>
  ({ dominantType, confidence, painLevel }: AnalysisResult) =>
    track(event, { baby_cry_classification: dominantType, confidence_level: confidence, pain_level: painLevel || 0 });

const ofReferral =
  (event: string) =>
  ({ link, code }: { link: string; code: string }) =>
    track(event, { referral_link: link || undefined, referral_code: code });

/** The tool's analytics events. */
export const trackBabyCryAnalyzer = {
  homescreenView: () => track('homescreen_view'),
  homescreenRecordButtonClick: () => track('record_button_click'),
  homescreenWhiteNoiseGeneratorButtonClick: () => track('homescreen_white_noise_generator_button_click'),
  homescreenSettingsIconClick: () => track('homescreen_settings_icon_click'),
  recordingStarted: () => track('recording_started'),
  recordingStopped: () => track('recording_stopped'),
  recordingTooShort: () => track('recording_too_short'),
  /** The event's name is misleading, but the reports rely on it. */
  noCreditsLeft: () => track('recording_too_long'),
  recordingAnalyzing: () => track('recording_analyzing'),
  recordingAnalyzed: ofResult('recording_analyzed'),
  resultsView: ofResult('recording_analysis_results_view'),
  resultsChatWithRuvoAiButtonClick: ofResult('recording_analysis_results_chat_with_ruvo_ai_button_click'),
  whiteNoiseModalView: () => track('white_noise_modal_view'),
  whiteNoiseModalReviewsScroll: () => track('white_noise_modal_reviews_scroll'),
  whiteNoiseModalPlayButtonClick: () => track('white_noise_modal_play_button_click'),
  whiteNoiseModalPauseButtonClick: () => track('white_noise_modal_pause_button_click'),
  settingsModalReferralLinkCopied: ofReferral('settings_modal_referral_link_copied'),
  settingsModalReferralLinkShareIconClick: ofReferral('settings_modal_referral_link_share_icon_click'),
};
