/*
 * Runs the comparison of two faces from choosing photos to sharing the result. The photos gather
 * in the two-face state, the start button hands them to the generation, and the answer is kept in
 * local state. The result page replaces the selection once there is an answer and the generation
 * has both sent photos. The flow is rendered inside the tool wrapper, because its hooks and
 * requests need the user's id.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { UNKNOWN } from '@/base/numberFormatter';
import { useI18n } from '@/base/texts/useI18n';
import { moderateScale } from '@/elements/scaling';
import { roundTop } from '@/elements/shapes';
import { softShadow } from '@/elements/softShadow';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { shareText } from '@/platform/share/share';
import { faceSkinScannerApiClient } from '../api/faceSkinScannerApiClient';
import type { ScannerAnswer } from '../api/types';
import { FlowPage } from '../generation/FlowPage';
import { ScannerTool } from '../generation/ScannerTool';
import { useGeneration } from '../generation/useGeneration';
import { LOADING_FEATURE_CONFIG } from '../loading/stages';
import { useShareLink } from '../useShareLink';
import { ComparisonResultScreen } from './ComparisonResultScreen';
import { SelectScreen } from './SelectScreen';
import { useTwoFaces } from './useTwoFaces';

/**
 * The word ends the event's name: "complete_share" gives
 * "face_skin_scanner_pk_comparison_complete_share".
 */
const track = (word: string) => captureAnalyticsEvent(`face_skin_scanner_pk_comparison_${word}`);

const ComparisonFlow = ({ userId }: { userId: string }) => {
  const { t, lang } = useI18n('face_skin_scanner');
  const generation = useGeneration(userId);
  const { faces, selectFace } = useTwoFaces('pk_comparison');
  const [compared, setCompared] = useState<ScannerAnswer<'compare'>>();
  const { shareLink, isSharing } = useShareLink('comparison');
  const { run } = useOneAtATime();
  // The result is shown with the photos that were sent, not with the current selection, so
  // pictures and scores belong together.
  const [A, B] = generation.sent;

  const compare = async () => {
    // Besides stopping an incomplete start, this narrows both photos to strings for the list
    // below.
    if (!faces.A || !faces.B) return;
    await generation.generate({
      kind: 'comparison',
      usualTime: 35_000,
      photos: [faces.A, faces.B],
      // The order follows the photos list above: first face A, then face B. Swapping one without
      // the other would give each person the other's scores.
      send: ([faceABase64 = '', faceBBase64 = ''], recovery) => {
        const photos = { faceABase64, faceBBase64, imageMediaType: 'image/jpeg' } as const;
        return faceSkinScannerApiClient.compare({ userId, ...photos, language: lang }, recovery);
      },
      track,
      onDone: (answer) => setCompared(answer),
      failure: {
        title: 'face_skin_scanner.pk_comparison_failed',
        message: 'face_skin_scanner.pk_comparison_failed_message',
      },
    });
  };

  const share = () => {
    track('complete_share');
    // The page's share action also exists before there is a result. It then sends a general
    // invitation as plain text, and there is no comparison to link to.
    if (!compared) return run(() => shareText({ message: t('lightbox_share_scan') }));
    const { comparisonId, result } = compared;
    // Only a missing score becomes UNKNOWN. With ?? a score of 0 is still shared as 0, which ||
    // would have replaced.
    shareLink({
      id: comparisonId,
      userId,
      facts: { scoreA: result.faceA?.overallScore ?? UNKNOWN, scoreB: result.faceB?.overallScore ?? UNKNOWN },
      onConfirm: () => track('complete_share_confirm'),
    });
  };

  return (
    <FlowPage
      title="face_skin_scanner.skin_comparison"
      icon="gold-medal-with-star.png"
      generation={generation}
      waiting={LOADING_FEATURE_CONFIG.skinComparison}
      onShare={share}
    >
      <View style={styles.panel}>
        {A && B && compared ? (
          <ComparisonResultScreen photos={{ A, B }} compared={compared} isSharing={isSharing} onShare={share} />
        ) : (
          <SelectScreen faces={faces} isStarting={generation.isAsking} onSelectFace={selectFace} onStart={compare} />
        )}
      </View>
    </FlowPage>
  );
};

/** Compares the skin of two faces. */
export const FaceSkinScannerPKComparisonScreen = () => (
  <ScannerTool name="pk_comparison" page="skin_comparison">
    {(userId) => <ComparisonFlow userId={userId} />}
  </ScannerTool>
);

const styles = StyleSheet.create({
  // Covers the header's lower edge.
  panel: {
    flex: 1,
    zIndex: 1,
    marginTop: -moderateScale(6),
    overflow: 'hidden',
    ...roundTop(moderateScale(12)),
    ...softShadow(8, -1),
  },
});
