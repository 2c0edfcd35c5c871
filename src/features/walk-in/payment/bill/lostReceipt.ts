import { isRecent } from '@/base/time/isRecent';
import { HOUR } from '@/base/time/units';
import { fastRecord } from '@/platform/storage/fastRecord';

/** When the camera was opened for a receipt, until it returns: the phone may end the app before that. */
export const cameraOpenedAt = fastRecord('receipt_camera_opened', 0);

/** Whether a photo may be left from before the phone ended the app. After an hour it may belong to another bill. */
export const isReceiptLost = () => isRecent(cameraOpenedAt.read(), HOUR, Date.now());
