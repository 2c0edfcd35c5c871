import { onForgotten } from '@/api/session/forgetUser';
import { isReceiptLost } from '@/features/walk-in/payment/bill/lostReceipt';
import { reportError } from '@/platform/errorReports/reportError';
import { clearLentFiles, forgetFiles } from '@/platform/files/forgetFiles';
import { clearLeftPages, forgetWebPages } from '@/platform/webPage/forgetWebPages';

/** From the app's start on: pictures, recordings, reports and web pages go with those whom they belong to. */
export const forgetPersonFiles = () => {
  try {
    // The receipt lies among them.
    if (!isReceiptLost()) clearLentFiles();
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
