/*
 * Runs the baby generator from the choice of two photos to the result. `ScannerTool` supplies the
 * user's id and a way to start again, and `BabyFlow` keeps the answer and the chosen gender.
 * `start` hands both photos to `useGeneration`, whose `onDone` stores the answer; that replaces
 * the parents' screen with the result. Saving and sharing then work on the picture of the gender
 * that is selected at that moment.
 */
import { useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { showAlert } from '@/platform/alerts/showAlert';
import { faceSkinScannerApiClient } from '../api/faceSkinScannerApiClient';
import type { ScannerAnswer } from '../api/types';
import { useTwoFaces } from '../faces/useTwoFaces';
import { FlowPage } from '../generation/FlowPage';
import { ScannerTool } from '../generation/ScannerTool';
import { useGeneration } from '../generation/useGeneration';
import { LOADING_FEATURE_CONFIG } from '../loading/stages';
import { useSaveShare } from '../pictures/useSaveShare';
import { BabyScreen } from './BabyScreen';
import { ParentsScreen } from './ParentsScreen';

/**
 * Puts the tool's prefix before the event's last word. `generate` receives this function too, so
 * its events get the same prefix.
 */
const track = (word: string) => captureAnalyticsEvent(`face_skin_scanner_baby_generator_${word}`);

const BabyFlow = ({ userId, startAgain }: { userId: string; startAgain: () => void }) => {
  const { t } = useI18n('face_skin_scanner');
  const generation = useGeneration(userId);
  const { faces, selectFace } = useTwoFaces('baby_generator');
  const [baby, setBaby] = useState<ScannerAnswer<'babyGenerator'>>();
  const [gender, setGender] = useState<'boy' | 'girl'>('boy');
  // `gender` is passed in at each render, so the message after saving names the child now on the
  // screen.
  const { isSaving, isSharing, handleSave, handleShare, handleShareFeature } = useSaveShare({
    featureName: 'baby_generator',
    footerType: 'baby',
    savedMessageKey: 'face_skin_scanner.baby_saved_message',
    savedMessageFacts: { gender },
    shareMessageKey: 'face_skin_scanner.baby_share_message',
    featureShareMessageKey: 'face_skin_scanner.baby_feature_share_message',
  });
  // The result shows the photos from `generation.sent`, not the current selection in `faces`. The
  // order is that of `photos` in `start`: A first, then B.
  const [A, B] = generation.sent;
  // Undefined before the answer, for a missing child and for a child without data. The handlers
  // below choose by this one value.
  const { imageBase64 } = baby?.result[gender] ?? {};

  const start = async () => {
    // Both photos are needed, so with only one nothing is sent.
    if (!faces.A || !faces.B) return;
    await generation.generate({
      kind: 'baby',
      usualTime: 25_000,
      photos: [faces.A, faces.B],
      // The order follows `photos`, so swapping one list means swapping the other. The empty
      // defaults satisfy the types, as an array may be shorter than two.
      send: ([faceABase64 = '', faceBBase64 = ''], recovery) =>
        faceSkinScannerApiClient.babyGenerator({ userId, faceABase64, faceBBase64 }, recovery),
      track,
      onDone: (answer) => setBaby(answer),
      failure: {
        title: 'face_skin_scanner.baby_generation_failed',
        message: 'face_skin_scanner.baby_generation_failed_message',
      },
    });
  };

  // The time in milliseconds keeps the names of repeated saves apart.
  const save = () => handleSave({ imageBase64 }, `ai_baby_${gender}_${Date.now()}.jpg`);
  const share = () => handleShare({ imageBase64 }, `baby_share_${Date.now()}.jpg`);
  // Replaces saving and sharing on the result screen if the child has no data. The share button of
  // the page shares the feature itself in that case.
  const showMissing = () => showAlert(t('error'), t('error_no_image'));

  return (
    <FlowPage
      title="face_skin_scanner.baby_prediction"
      icon="baby-milk-bottle.png"
      generation={generation}
      waiting={LOADING_FEATURE_CONFIG.babyGenerator}
      onShare={() => (imageBase64 ? share() : handleShareFeature())}
      isBusy={isSaving || isSharing}
    >
      {A && B && baby ? (
        <BabyScreen
          baby={baby}
          parents={{ A, B }}
          gender={gender}
          isSaving={isSaving}
          isSharing={isSharing}
          onSelectGender={setGender}
          onSave={imageBase64 ? save : showMissing}
          onShare={imageBase64 ? share : showMissing}
          onReset={startAgain}
        />
      ) : (
        <ParentsScreen faces={faces} isStarting={generation.isAsking} onSelectFace={selectFace} onStart={start} />
      )}
    </FlowPage>
  );
};

/** Generates pictures of what the child of two people may look like. */
export const FaceSkinScannerBabyGeneratorScreen = () => (
  <ScannerTool name="baby_generator">
    {(userId, startAgain) => <BabyFlow userId={userId} startAgain={startAgain} />}
  </ScannerTool>
);
