import type { ChatRouteParams } from '@/base/routes/params';
import { useVisit } from '@/elements/visit/VisitProvider';
import { isFileTooLarge } from '@/platform/chat/types';
import { reportError } from '@/platform/errorReports/reportError';
import type { ChatConfig } from '../apps/ChatConfig';
import type { Conversation } from '../conversation/Conversation';
import { useChatToast } from '../useChatToast';
import { trackReportSent } from './chatEvents';

/** Sends the file that was chosen on the previous page. `onTaken` removes it from the route, so that it is sent only once. */
export const useSendGivenFile = (
  { id }: ChatConfig,
  { initialFile }: ChatRouteParams,
  onTaken: (taken: ChatRouteParams) => void,
) => {
  const showToast = useChatToast();
  const visit = useVisit();
  return async ({ sendGivenFile }: Conversation) => {
    if (!initialFile) return;
    if (!visit.signal.aborted) onTaken({ initialFile: undefined });
    const sent = await sendGivenFile(initialFile).catch((error) => {
      reportError(error);
      // After any other failure the file stays in the conversation, marked as not sent.
      if (isFileTooLarge(error)) showToast('errors.file_too_large');
    });
    if (sent && id === 'ehr') trackReportSent(sent, initialFile.source);
  };
};
