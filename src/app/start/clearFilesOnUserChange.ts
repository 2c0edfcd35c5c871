import { onMemberLeft } from '@/api/session/sessionLifecycle';
import { isReceiptLost } from '@/features/walk-in/payment/bill/lostReceipt';
import { reportError } from '@/platform/errorReports/reportError';
import { clearTempFiles, clearUserFiles } from '@/platform/files/clearUserFiles';
import { clearRemainingWebPageData, clearWebPageData } from '@/platform/webPage/clearWebPageData';

/**
 * Call it at the app's start. Deletes a user's pictures, recordings, reports and web page data when they sign out, or when
 * another user signs in.
 */
export const clearFilesOnUserChange = () => {
  try {
    // A receipt's photo from before the phone ended the app is one of these files.
    if (!isReceiptLost()) clearTempFiles();
    clearRemainingWebPageData();
  } catch (error) {
    reportError(error);
  }
  onMemberLeft(() => {
    clearUserFiles().catch(reportError);
    clearWebPageData().catch(reportError);
  });
};
