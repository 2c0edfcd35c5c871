import { getAuthSession } from '@/api/session/authSession';
import { onForgotten } from '@/api/session/forgetUser';
import { reportError } from '@/platform/errorReports/reportError';
import { clearLentFiles, forgetFiles } from '@/platform/files/forgetFiles';
import { fastRecord } from '@/platform/storage/fastRecord';
import { clearLeftPages, forgetWebPages } from '@/platform/webPage/forgetWebPages';

/** The member whose session has ended. They may be back only after the app was started anew, or somebody else is. */
const leftBy = fastRecord('files_left_by', '');

/** From the app's start on: pictures, recordings, reports and web pages go with those whom they belong to. */
export const forgetPersonFiles = () => {
  try {
    clearLentFiles();
    clearLeftPages();
  } catch (error) {
    reportError(error);
  }
  onForgotten(({ isAwaited }) => {
    const { id, expired } = getAuthSession();
    const owner = leftBy.read() || id;
    if (expired) leftBy.write(expired);
    else leftBy.remove();
    if (isAwaited && (expired || owner === id)) return;
    forgetFiles().catch(reportError);
    forgetWebPages().catch(reportError);
  });
};
