/*
 * Keeps up to two photos, one per side, and asks for the source before getting one. Cancelling
 * leaves the photos as they were.
 */
import { useState } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { showAlert } from '@/platform/alerts/showAlert';
import { type PhotoSource, useFacePhotos } from '../generation/useFacePhotos';

export type Side = 'A' | 'B';
/**
 * A side without a photo has no entry, so both must be checked before use.
 */
export type Faces = Partial<Record<Side, string>>;

/** Lets the user add or replace two photos. `name` is the tool's name in analytics events. */
export const useTwoFaces = (name: string) => {
  const { i18n, t } = useI18n('face_skin_scanner');
  const [faces, setFaces] = useState<Faces>({});
  const getPhoto = useFacePhotos(name);

  const selectFace = (face: Side) => {
    // Updates from the latest state, because the photo arrives later: adding B to { A } gives { A,
    // B }, and a second A replaces the first.
    const add = (source: PhotoSource) =>
      getPhoto(source, (photo) => setFaces((known) => ({ ...known, [face]: photo })), { face });
    showAlert(t('pk_select_photo'), t('pk_select_photo_message'), [
      { text: t('single_scan_take_photo'), onPress: () => add('take_photo') },
      { text: t('single_scan_choose_gallery'), onPress: () => add('gallery') },
      { text: i18n.t('buttons.cancel'), style: 'cancel' },
    ]);
  };

  return { faces, selectFace };
};
