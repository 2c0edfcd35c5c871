import { format } from 'date-fns/format';
import { useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { UNKNOWN } from '@/base/numberFormatter';
import { useI18n } from '@/base/texts/useI18n';
import { faceSkinScannerApiClient } from '../api/faceSkinScannerApiClient';
import type { AnalyzeScanResult, ScannerAnswer } from '../api/types';
import { type PhotoSource, useFacePhotos } from '../generation/useFacePhotos';
import { useGeneration } from '../generation/useGeneration';
import { sourceOf } from '../pictures/sourceOf';
import { useSaveShare } from '../pictures/useSaveShare';
import { useShareLink } from '../useShareLink';

export type Scan = AnalyzeScanResult & { scanId: string };
export type FutureSkin = ScannerAnswer<'tobeGenerator'> & { source: string };

const track = (word: string) => captureAnalyticsEvent(`face_skin_scanner_single_scan_${word}`);
const timeInName = () => format(new Date(), 'yyyyMMddHHmmss');

/** The state of a skin analysis: the photo, the result, and the picture of the future skin. */
export const useSingleScanState = (userId: string) => {
  const { lang: language } = useI18n();
  const [photo, setPhoto] = useState<string>();
  const [scan, setScan] = useState<Scan>();
  const [future, setFuture] = useState<FutureSkin>();
  const getPhoto = useFacePhotos('single_scan');
  const generation = useGeneration(userId);
  const { shareLink, isSharing } = useShareLink('analysis');
  const files = useSaveShare({
    featureName: 'single_scan_tobe',
    footerType: 'skinScan',
    savedMessageKey: 'face_skin_scanner.tobe_saved_message',
    shareMessageKey: 'face_skin_scanner.tobe_share_message',
  });

  const handleAnalyze = async () => {
    if (!photo) return;
    await generation.generate({
      kind: 'scan',
      usualTime: 15_000,
      photos: [photo],
      send: ([imageBase64 = ''], recovery) =>
        faceSkinScannerApiClient.analyze({ userId, imageBase64, imageMediaType: 'image/jpeg', language }, recovery),
      track: (step) => track(`analyze_${step}`),
      onDone: ({ scanId = '', result }) => setScan({ ...result, scanId }),
      failure: {
        title: 'face_skin_scanner.error_analysis_failed',
        message: 'face_skin_scanner.error_analysis_message',
      },
    });
  };

  const imagineFuture = async () => {
    if (!photo || !scan) return;
    const { scanId, lowlights = [], recommendations, skinAge } = scan;
    const { immediate = '', skincare = [], lifestyle = [] } = recommendations ?? {};
    await generation.generate({
      kind: 'tobe',
      usualTime: 20_000,
      photos: [photo],
      send: async ([imageBase64 = ''], recovery) => {
        const advice = { lowlights, recommendations: { immediate, skincare, lifestyle }, skinAge };
        const answer = await faceSkinScannerApiClient.tobeGenerator(
          { userId, imageBase64, scanId, language, ...advice },
          recovery,
        );
        return { ...answer, source: sourceOf(answer.result) };
      },
      track: (step) => track(`tobe_${step}`),
      onDone: (answer) => setFuture(answer),
      failure: { title: 'face_skin_scanner.error_tobe_failed', message: 'face_skin_scanner.error_tobe_message' },
      lost: { title: 'face_skin_scanner.error_tobe_failed', message: 'face_skin_scanner.tobe_lost_message' },
    });
  };

  const shareResults = () => {
    if (!scan) return;
    track('analyze_complete_share');
    shareLink({
      id: scan.scanId,
      userId,
      facts: { score: scan.overallScore ?? UNKNOWN, skinAge: scan.skinAge?.display ?? UNKNOWN },
      onConfirm: () => track('analyze_complete_share_confirm'),
    });
  };

  return {
    photo,
    generation,
    scan,
    future,
    isSharing,
    isSaving: files.isSaving,
    addPhoto: (source: PhotoSource) => getPhoto(source, setPhoto),
    handleAnalyze,
    imagineFuture,
    backToResults: () => setFuture(undefined),
    saveFuture: () => files.handleSave(future?.result ?? {}, `future_skin_${timeInName()}.jpg`),
    shareFuture: () => files.handleShare(future?.result ?? {}, `tobe_share_${timeInName()}.jpg`),
    shareResults,
  };
};

export type SingleScanState = ReturnType<typeof useSingleScanState>;
