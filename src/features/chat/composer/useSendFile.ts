/*
 * Sends a picked file to the open conversation, unless the same one was just sent, and tells the
 * user in a toast if that fails. It needs a `ConversationProvider` above it.
 */
import { useState } from 'react';
import { isFileTooLarge } from '@/platform/chat/types';
import { reportError } from '@/platform/errorReports/reportError';
import type { LocalFile } from '@/platform/files/types';
import { useConversation } from '../conversation/Conversation';
import { useChatToast } from '../useChatToast';
import { createRepeatCheck } from './repeatedFiles';

export const useSendFile = () => {
  const showToast = useChatToast();
  const { sendFile } = useConversation();
  const [isUploading, setUploading] = useState(false);
  // React calls the function for the first state, then keeps the returned check, whose memory of
  // files thus outlasts renders.
  const [isRepeated] = useState(createRepeatCheck);

  const send = async (file: LocalFile) => {
    if (isRepeated(file, Date.now())) return;
    setUploading(true);
    try {
      await sendFile(file);
    } catch (error) {
      reportError(error);
      showToast(isFileTooLarge(error) ? 'errors.file_too_large' : 'errors.send_message');
    }
    // Reached after a failure too, since the error is handled above.
    setUploading(false);
  };

  return { send, isUploading };
};
