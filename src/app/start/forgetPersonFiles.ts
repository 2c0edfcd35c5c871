import { onForgotten } from '@/api/session/forgetUser';
import { isShooting } from '@/device/isReceiptBeingShot';
import { reportError } from '@/platform/errorReports/reportError';
import { clearLentFiles, forgetFiles } from '@/platform/files/forgetFiles';
import { clearLeftPages, forgetWebPages } from '@/platform/webPage/forgetWebPages';

/** From the app's start on: pictures, recordings, reports and web pages go with those whom they belong to. */
export const forgetPersonFiles = () => {
  try {
    clearLentFiles({ isPhotoAwaited: isShooting.read() });
    clearLeftPages();
  } catch (error) {
    reportError(error);
  }
  onForgotten(({ isAwaited }) => {
    if (isAwaited) return;
    forgetFiles().catch(reportError);
    forgetWebPages().catch(reportError);
  });
};
