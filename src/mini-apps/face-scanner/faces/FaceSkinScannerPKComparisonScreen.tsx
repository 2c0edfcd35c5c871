import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { UNKNOWN } from '@/base/written';
import { LightTheme } from '@/elements/theme';
import { ToolPage } from '@/health/ToolPage';
import { reportError } from '@/platform/errorReports/reportError';
import { shareText } from '@/platform/share/share';
import { faceSkinScannerApiClient } from '../api/faceSkinScannerApiClient';
import type { ScannerAnswer } from '../api/types';
import { FaceSkinScannerHeaderNavigation } from '../FaceSkinScannerHeaderNavigation';
import { generationLanguage } from '../generation/generationLanguage';
import { useGeneration } from '../generation/useGeneration';
import { FaceSkinScannerTransformLoading } from '../loading/FaceSkinScannerTransformLoading';
import { LOADING_FEATURE_CONFIG } from '../loading/stages';
import { useShareLink } from '../useShareLink';
import { ComparedScreen } from './ComparedScreen';
import { SelectScreen } from './SelectScreen';
import { useTwoFaces } from './useTwoFaces';

const report = (word: string) => captureAnalyticsEvent(`face_skin_scanner_pk_comparison_${word}`);

const ComparisonFlow = ({ userId }: { userId: string }) => {
  const { i18n, lang } = useI18n();
  const { progress, sent, isBusy, isAsking, generate } = useGeneration(userId);
  const { faces, selectFace } = useTwoFaces({ name: 'pk_comparison', isStarting: isBusy });
  const [compared, setCompared] = useState<ScannerAnswer<'compare'>>();
  const { shareLink, isSharing } = useShareLink('comparison');
  const [A, B] = sent;

  useEffect(() => {
    report('view');
  }, []);

  const compare = async () => {
    if (!faces.A || !faces.B) return;
    await generate({
      pace: 35_000,
      photos: [faces.A, faces.B],
      send: (faceABase64, faceBBase64) =>
        faceSkinScannerApiClient.compare({
          userId,
          faceABase64,
          faceBBase64,
          imageMediaType: 'image/jpeg',
          language: generationLanguage(lang),
        }),
      onStart: () => report('start'),
      onDone: (answer) => {
        setCompared(answer);
        report('complete');
      },
      failure: {
        title: 'face_skin_scanner.pk_comparison_failed',
        message: 'face_skin_scanner.pk_comparison_failed_message',
      },
    });
  };

  const share = () => {
    report('complete_share');
    if (!compared) {
      shareText({ message: i18n.t('face_skin_scanner.lightbox_share_scan') }).catch(reportError);
      return;
    }
    const { comparisonId = '', result } = compared;
    shareLink({
      id: comparisonId,
      userId,
      facts: { scoreA: result.faceA?.overallScore ?? UNKNOWN, scoreB: result.faceB?.overallScore ?? UNKNOWN },
      onConfirm: () => report('complete_share_confirm'),
    });
  };

  if (A && B && progress !== undefined) {
    return (
      <FaceSkinScannerTransformLoading
        waiting={LOADING_FEATURE_CONFIG.skinComparison}
        progress={progress}
        primaryImageUri={A}
        secondaryImageUri={B}
      />
    );
  }
  return (
    <View style={styles.page}>
      <FaceSkinScannerHeaderNavigation
        titleKey="face_skin_scanner.skin_comparison"
        iconUrl={`${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/gold-medal-with-star.png`}
        showSettingsButton={false}
        showShareButton
        onPressShare={share}
        skipShareEvent
      />
      {A && B && compared ? (
        <ComparedScreen photos={{ A, B }} compared={compared} isSharing={isSharing} onShare={share} />
      ) : (
        <SelectScreen faces={faces} isStarting={isAsking} onSelectFace={selectFace} onCompare={compare} />
      )}
    </View>
  );
};

/** Two faces, and whose skin does better. */
export const FaceSkinScannerPKComparisonScreen = () => (
  <ToolPage tool="face_skin_scanner" page="skin_comparison">
    {(userId) => <ComparisonFlow userId={userId} />}
  </ToolPage>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: LightTheme.colors.fillPrimary } });
