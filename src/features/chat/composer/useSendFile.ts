import { useState } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { useToast } from '@/elements/useToast';
import { ChatError } from '@/platform/chat/types';
import { reportError } from '@/platform/errorReports/reportError';
import type { LocalFile } from '@/platform/files/files';
import { useConversation } from '../conversation/Conversation';
import { createRepeatCheck } from './repeatedFiles';

/** The service's word for a file that it doesn't take. */
const TOO_LARGE = 800260;

export const useSendFile = () => {
  const { i18n } = useI18n();
  const toast = useToast();
  const { sendFile } = useConversation();
  const [isUploading, setUploading] = useState(false);
  const [isRepeated] = useState(createRepeatCheck);

  const send = async (file: LocalFile) => {
    if (isRepeated(file, Date.now())) return;
    setUploading(true);
    try {
      await sendFile(file);
    } catch (error) {
      reportError(error);
      const isTooLarge = error instanceof ChatError && error.code === TOO_LARGE;
      toast.show(i18n.t(isTooLarge ? 'errors.file_too_large' : 'errors.send_message'), { type: 'danger' });
    }
    setUploading(false);
  };

  return { send, isUploading };
};
