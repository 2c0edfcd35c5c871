import { onUserChange } from '@/api/session/sessionLifecycle';
import { isReceiptLost } from '@/features/walk-in/payment/bill/lostReceipt';
import { reportError } from '@/platform/errorReports/reportError';
import { clearTempFiles, clearUserFiles } from '@/platform/files/clearUserFiles';
import { clearRemainingWebPageData, clearWebPageData } from '@/platform/webPage/clearWebPageData';

/** From the app's start on: pictures, recordings, reports and web pages go with those whom they belong to. */
export const clearFilesOnUserChange = () => {
  try {
    // The receipt lies among them.
    if (!isReceiptLost()) clearTempFiles();
    clearRemainingWebPageData();
  } catch (error) {
    reportError(error);
  }
  onUserChange(({ isDataKept }) => {
    if (isDataKept) return;
    clearUserFiles().catch(reportError);
    clearWebPageData().catch(reportError);
  });
};
