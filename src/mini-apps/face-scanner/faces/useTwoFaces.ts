import { useState } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { showAlert } from '@/platform/alerts/showAlert';
import { useFacePhotos } from '../generation/useFacePhotos';

export type Side = 'A' | 'B';
export type Faces = Partial<Record<Side, string>>;

type Props = {
  /** The feature's word in events. */
  name: string;
  /** The photos are on their way already. */
  isStarting: boolean;
};

/** Two photos, each added or replaced by itself. */
export const useTwoFaces = ({ name, isStarting }: Props) => {
  const { i18n } = useI18n();
  const [faces, setFaces] = useState<Faces>({});
  const { run } = useOneAtATime();
  const { takeFace, pickFace } = useFacePhotos();

  const add = (face: Side, word: string, getFace: () => Promise<string | undefined>) =>
    run(async () => {
      captureAnalyticsEvent(`face_skin_scanner_${name}_${word}`, { face });
      const photo = await getFace();
      if (photo) setFaces((known) => ({ ...known, [face]: photo }));
    });

  const selectFace = (face: Side) => {
    if (isStarting) return;
    showAlert(i18n.t('face_skin_scanner.pk_select_photo'), i18n.t('face_skin_scanner.pk_select_photo_message'), [
      { text: i18n.t('face_skin_scanner.single_scan_take_photo'), onPress: () => add(face, 'take_photo', takeFace) },
      { text: i18n.t('face_skin_scanner.single_scan_choose_gallery'), onPress: () => add(face, 'gallery', pickFace) },
      { text: i18n.t('buttons.cancel'), style: 'cancel' },
    ]);
  };

  return { faces, selectFace };
};
