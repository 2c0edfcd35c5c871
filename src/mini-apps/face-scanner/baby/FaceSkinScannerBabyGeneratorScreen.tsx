import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { LightTheme } from '@/elements/theme';
import { ToolPage } from '@/health/ToolPage';
import { faceSkinScannerApiClient } from '../api/faceSkinScannerApiClient';
import type { ScannerAnswer } from '../api/types';
import { FaceSkinScannerHeaderNavigation } from '../FaceSkinScannerHeaderNavigation';
import { useTwoFaces } from '../faces/useTwoFaces';
import { BusyOverlay } from '../generation/BusyOverlay';
import { Tries } from '../generation/Tries';
import { useGeneration } from '../generation/useGeneration';
import { FaceSkinScannerTransformLoading } from '../loading/FaceSkinScannerTransformLoading';
import { LOADING_FEATURE_CONFIG } from '../loading/stages';
import { sourceOf } from '../pictures/sourceOf';
import { useSaveShare } from '../pictures/useSaveShare';
import { BabyScreen } from './BabyScreen';
import { ParentsScreen } from './ParentsScreen';

const report = (word: string) => captureAnalyticsEvent(`face_skin_scanner_baby_generator_${word}`);

const BabyFlow = ({ userId, startAgain }: { userId: string; startAgain: () => void }) => {
  const { progress, sent, isBusy, isAsking, generate } = useGeneration(userId);
  const { faces, selectFace } = useTwoFaces({ name: 'baby_generator', isStarting: isBusy });
  const [baby, setBaby] = useState<ScannerAnswer<'babyGenerator'>>();
  const [gender, setGender] = useState<'boy' | 'girl'>('boy');
  const { isSaving, isSharing, handleSave, handleShare, handleShareFeature } = useSaveShare({
    featureName: 'baby_generator',
    footerType: 'baby',
    savedMessageKey: 'face_skin_scanner.baby_saved_message',
    savedMessageFacts: { gender },
    shareMessageKey: 'face_skin_scanner.baby_share_message',
    featureShareMessageKey: 'face_skin_scanner.baby_feature_share_message',
  });
  const [A, B] = sent;
  const { imageBase64 } = baby?.result[gender] ?? {};

  const start = async () => {
    if (!faces.A || !faces.B) return;
    await generate({
      pace: 25_000,
      photos: [faces.A, faces.B],
      send: async (faceABase64, faceBBase64) => {
        const answer = await faceSkinScannerApiClient.babyGenerator({ userId, faceABase64, faceBBase64 });
        const { boy, girl } = answer.result;
        // One child may be missing.
        sourceOf({ imageBase64: boy?.imageBase64 || girl?.imageBase64 });
        return answer;
      },
      onStart: () => report('start'),
      onDone: (answer) => {
        setBaby(answer);
        report('complete');
      },
      failure: {
        title: 'face_skin_scanner.baby_generation_failed',
        message: 'face_skin_scanner.baby_generation_failed_message',
      },
    });
  };

  const share = () => handleShare({ imageBase64 }, `baby_share_${Date.now()}.jpg`);

  if (A && B && progress !== undefined) {
    return (
      <FaceSkinScannerTransformLoading
        waiting={LOADING_FEATURE_CONFIG.babyGenerator}
        progress={progress}
        primaryImageUri={A}
        secondaryImageUri={B}
      />
    );
  }
  return (
    <View style={styles.page}>
      <FaceSkinScannerHeaderNavigation
        titleKey="face_skin_scanner.baby_prediction"
        iconUrl={`${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/baby-milk-bottle.png`}
        showSettingsButton={false}
        showShareButton
        onPressShare={() => (imageBase64 ? share() : handleShareFeature())}
        skipShareEvent
      />
      {A && B && baby ? (
        <BabyScreen
          baby={baby}
          parents={{ A, B }}
          gender={gender}
          isSaving={isSaving}
          isSharing={isSharing}
          onSelectGender={setGender}
          onSave={() => handleSave({ imageBase64 }, `ai_baby_${gender}_${Date.now()}.jpg`)}
          onShare={share}
          onReset={startAgain}
        />
      ) : (
        <ParentsScreen faces={faces} isStarting={isAsking} onSelectFace={selectFace} onGenerate={start} />
      )}
      {(isSaving || isSharing) && <BusyOverlay />}
    </View>
  );
};

/** What a child of two faces may look like. */
export const FaceSkinScannerBabyGeneratorScreen = () => {
  useEffect(() => {
    report('view');
  }, []);

  return (
    <ToolPage tool="face_skin_scanner" page="baby_generator">
      {(userId) => <Tries>{(startAgain) => <BabyFlow userId={userId} startAgain={startAgain} />}</Tries>}
    </ToolPage>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: LightTheme.colors.fillPrimary } });
