import type { ChatRouteParams } from '@/base/routes/params';
import { useVisit } from '@/elements/visit/VisitProvider';
import { isFileTooLarge } from '@/platform/chat/types';
import { reportError } from '@/platform/errorReports/reportError';
import type { ChatConfig } from '../apps/ChatConfig';
import type { Conversation } from '../conversation/Conversation';
import { useChatToast } from '../useChatToast';
import { trackReportSent } from './chatEvents';

/** Sends the file that was chosen on the page before. `onTaken` takes it off the page, which would send it again. */
export const useSendGivenFile = (
  { id }: ChatConfig,
  { initialFile }: ChatRouteParams,
  onTaken: (taken: ChatRouteParams) => void,
) => {
  const say = useChatToast();
  const visit = useVisit();
  return async ({ sendGivenFile }: Conversation) => {
    if (!initialFile) return;
    if (!visit.signal.aborted) onTaken({ initialFile: undefined });
    const sent = await sendGivenFile(initialFile).catch((error) => {
      reportError(error);
      // Whatever else could not be sent stands in the conversation.
      if (isFileTooLarge(error)) say('errors.file_too_large');
    });
    if (sent && id === 'ehr') trackReportSent(sent, initialFile.source);
  };
};
