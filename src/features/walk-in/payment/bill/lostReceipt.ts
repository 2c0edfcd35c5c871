import { isRecent } from '@/base/time/isRecent';
import { fastRecord } from '@/platform/storage/fastRecord';

const HOUR = 3_600_000;

/** When the camera was opened for a receipt, until it is back: the phone may end the app meanwhile. */
export const cameraOpenedAt = fastRecord('receipt_camera_opened', 0);

/** Whether a receipt may have been taken that nobody has heard of. Later it would be found at another bill. */
export const isReceiptLost = () => isRecent(cameraOpenedAt.read(), HOUR, Date.now());
