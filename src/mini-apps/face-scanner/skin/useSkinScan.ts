import { format } from 'date-fns';
import { useEffect, useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { UNKNOWN } from '@/base/written';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { faceSkinScannerApiClient } from '../api/faceSkinScannerApiClient';
import type { AnalyzeScanResult, ScannerAnswer } from '../api/types';
import { pickFace, prepareFace, takeFace } from '../generation/faces';
import { generationLanguage } from '../generation/generationLanguage';
import { useGeneration } from '../generation/useGeneration';
import { useSaveShare } from '../pictures/useSaveShare';
import { useShareLink } from '../useShareLink';

/** The photo as it was sent goes on to the future skin. */
export type Scan = AnalyzeScanResult & { scanId: string; sentPhoto: string };
export type FutureSkin = ScannerAnswer<'tobeGenerator'>;

const report = (word: string) => captureAnalyticsEvent(`face_skin_scanner_single_scan_${word}`);
const timeInName = () => format(new Date(), 'yyyyMMddHHmmss');

/** An analysis of one face: the photo, its scores, and the skin that it may have some day. */
export const useSkinScan = (userId: string) => {
  const { lang } = useI18n();
  const language = generationLanguage(lang);
  const [photo, setPhoto] = useState<string>();
  const [working, setWorking] = useState<'skinAnalysis' | 'futureVisualization'>();
  const [scan, setScan] = useState<Scan>();
  const [future, setFuture] = useState<FutureSkin>();
  const picking = useOneAtATime();
  const { progress, generate, cancelStart } = useGeneration(userId);
  const { shareLink, isSharing } = useShareLink('analysis');
  const files = useSaveShare({
    featureName: 'single_scan_tobe',
    footerType: 'skinScan',
    savedMessageKey: 'face_skin_scanner.tobe_saved_message',
    shareMessageKey: 'face_skin_scanner.tobe_share_message',
  });

  useEffect(() => {
    report('view');
  }, []);

  const add = (word: string, getFace: () => Promise<string | undefined>) =>
    picking.run(async () => {
      report(word);
      const face = await getFace();
      if (face) setPhoto(face);
    });

  const analyse = async () => {
    if (!photo) return;
    let sentPhoto = '';
    await generate(15_000, {
      onStart: () => {
        report('analyze_start');
        setWorking('skinAnalysis');
      },
      send: async () => {
        sentPhoto = await prepareFace(photo);
        return faceSkinScannerApiClient.analyze({
          userId,
          imageBase64: sentPhoto,
          imageMediaType: 'image/jpeg',
          language,
        });
      },
      onDone: ({ scanId = '', result }) => {
        setScan({ ...result, scanId, sentPhoto });
        report('analyze_complete');
        setWorking(undefined);
      },
      failure: {
        title: 'face_skin_scanner.error_analysis_failed',
        message: 'face_skin_scanner.error_analysis_message',
      },
      onFailed: () => setWorking(undefined),
    });
  };

  const imagineFuture = async () => {
    if (!scan) return;
    const { scanId, sentPhoto, lowlights = [], recommendations, skinAge } = scan;
    const { immediate = '', skincare = [], lifestyle = [] } = recommendations ?? {};
    await generate(20_000, {
      onStart: () => {
        report('tobe_start');
        setWorking('futureVisualization');
      },
      send: () =>
        faceSkinScannerApiClient.tobeGenerator({
          userId,
          imageBase64: sentPhoto,
          scanId,
          lowlights,
          recommendations: { immediate, skincare, lifestyle },
          skinAge,
          language,
        }),
      onDone: (answer) => {
        setFuture(answer);
        report('tobe_complete');
        setWorking(undefined);
      },
      failure: { title: 'face_skin_scanner.error_tobe_failed', message: 'face_skin_scanner.error_tobe_message' },
      onFailed: () => setWorking(undefined),
    });
  };

  const shareResults = () => {
    if (!scan) return;
    report('analyze_complete_share');
    shareLink({
      id: scan.scanId,
      userId,
      facts: { score: scan.overallScore ?? UNKNOWN, skinAge: scan.skinAge?.display ?? UNKNOWN },
      onConfirm: () => report('analyze_complete_share_confirm'),
    });
  };

  return {
    photo,
    working,
    progress,
    scan,
    future,
    isSharing,
    isSaving: files.isSaving,
    takePhoto: () => add('take_photo', takeFace),
    pickPhoto: () => add('gallery', pickFace),
    retake: () => {
      cancelStart();
      setPhoto(undefined);
    },
    analyse,
    imagineFuture,
    backToResults: () => setFuture(undefined),
    saveFuture: () => files.handleSave(future?.result ?? {}, `future_skin_${timeInName()}.jpg`),
    shareFuture: () => files.handleShare(future?.result ?? {}, `tobe_share_${timeInName()}.jpg`),
    shareResults,
  };
};

export type SkinScan = ReturnType<typeof useSkinScan>;
