import { cameraModalProps } from '@/device/camera/cameraModalProps';
import { PhotoCamera } from '@/device/camera/PhotoCamera';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useVisit } from '@/elements/visit/VisitProvider';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { Modal } from '@/elements/windows/Modal';
import type { Photo } from '@/platform/camera/types';
import { reportError } from '@/platform/errorReports/reportError';
import { type DischargePhoto, preparePhoto } from './preparePhoto';

type Props = { visible: boolean; onClose: () => void; onPhoto: (photo: DischargePhoto) => void };

const Camera = ({ visible, onClose, onPhoto }: Props) => {
  const { run } = useOneAtATime();
  const visit = useVisit();

  const take = ({ uri }: Photo) =>
    run(async () => {
      // If the photo can't be made smaller, the camera's own file is used. It is temporary, too.
      const prepared = await preparePhoto(uri).catch((error) => {
        reportError(error);
        return { upload: uri, preview: uri };
      });
      visit.throwIfEnded();
      onPhoto(prepared);
      visit.close();
    });

  return (
    <Modal {...cameraModalProps} visible={visible} onRequestClose={onClose}>
      {visible && <PhotoCamera onBack={onClose} onCaptureImage={take} />}
    </Modal>
  );
};

/** A camera that covers the whole window. It is only on while it is visible. */
export const DischargeCamera = withWindowVisit(Camera);
