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
import { prepareFace } from '../generation/faces';
import { useGeneration } from '../generation/useGeneration';
import { FaceSkinScannerTransformLoading } from '../loading/FaceSkinScannerTransformLoading';
import { useSaveShare } from '../pictures/useSaveShare';
import { BabyScreen } from './BabyScreen';
import { ParentsScreen } from './ParentsScreen';

const report = (word: string) => captureAnalyticsEvent(`face_skin_scanner_baby_generator_${word}`);

const BabyFlow = ({ userId }: { userId: string }) => {
  const { progress, generate, isStarting } = useGeneration(userId);
  const { faces, selectFace, clearFaces } = useTwoFaces({ name: 'baby_generator', isStarting });
  const [isGenerating, setGenerating] = useState(false);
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
  const { A, B } = faces;
  const { imageBase64 } = baby?.result[gender] ?? {};

  useEffect(() => {
    report('view');
  }, []);

  const start = async () => {
    if (!A || !B) return;
    await generate(25_000, {
      onStart: () => {
        report('start');
        setGenerating(true);
      },
      send: async () => {
        const [faceABase64, faceBBase64] = await Promise.all([prepareFace(A), prepareFace(B)]);
        return faceSkinScannerApiClient.babyGenerator({ userId, faceABase64, faceBBase64 });
      },
      onDone: (answer) => {
        setBaby(answer);
        report('complete');
        setGenerating(false);
      },
      failure: {
        title: 'face_skin_scanner.baby_generation_failed',
        message: 'face_skin_scanner.baby_generation_failed_message',
      },
      onFailed: () => setGenerating(false),
    });
  };

  const share = () => handleShare({ imageBase64 }, `baby_share_${Date.now()}.jpg`);

  const startAgain = () => {
    clearFaces();
    setBaby(undefined);
    setGender('boy');
  };

  if (A && B && isGenerating) {
    return (
      <FaceSkinScannerTransformLoading
        featureType="babyGenerator"
        progress={progress}
        primaryImageUri={A}
        secondaryImageUri={B}
      />
    );
  }
  return (
    <View style={styles.page}>
      <FaceSkinScannerHeaderNavigation
        titleKey="face_skin_scanner.settings_baby_prediction"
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
        <ParentsScreen faces={faces} onSelectFace={selectFace} onGenerate={start} />
      )}
      {(isSaving || isSharing) && <BusyOverlay />}
    </View>
  );
};

/** What a child of two faces may look like. */
export const FaceSkinScannerBabyGeneratorScreen = () => (
  <ToolPage tool="face_skin_scanner" page="baby_generator">
    {(userId) => <BabyFlow userId={userId} />}
  </ToolPage>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: LightTheme.colors.fillPrimary } });
