import { useEffect, useRef } from 'react';
import { Dimensions } from 'react-native';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { cropPhoto, pickPhoto, shrinkPhoto } from '@/platform/camera/photos';
import type { Photo } from '@/platform/camera/types';
import { reportError } from '@/platform/errorReports/reportError';
import { withTempFile } from '@/platform/files/withTempFile';
import { squareIn } from './squareIn';

/** Lets the user see the button go down before the phone's picker covers it. */
const PICKER_DELAY_MS = 500;

type Options = { onBack: () => void; onCaptureImage: (image: Photo) => void };

/** Shrinks photos and passes them to `onCaptureImage`: one at a time, and none once the camera has been closed. */
export const usePhotoDelivery = ({ onBack, onCaptureImage }: Options) => {
  const { run, isBusy } = useOneAtATime();
  const isOpen = useRef(false);

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const giveUp = (error: unknown) => {
    reportError(error);
    if (isOpen.current) onBack();
  };

  const deliver = (work: () => Promise<Photo | undefined>) =>
    run(async () => {
      const image = await work().catch(giveUp);
      if (image && isOpen.current) onCaptureImage(image);
    });

  return {
    isBusy,
    /** Delivers a new photo, cropped to a square. */
    deliverTaken: (photo: Photo) =>
      deliver(async () => {
        const small = await withTempFile(photo.uri, (uri) => shrinkPhoto(uri, { share: 0.85 }, 0.9));
        return withTempFile(small.uri, (uri) => cropPhoto(uri, squareIn(small, Dimensions.get('window'))));
      }),
    /** Lets the user pick one of the phone's photos, and delivers it uncropped. */
    deliverPicked: () =>
      deliver(async () => {
        await new Promise((done) => setTimeout(done, PICKER_DELAY_MS));
        return pickPhoto({ share: 0.5 }, 0.7);
      }),
  };
};
