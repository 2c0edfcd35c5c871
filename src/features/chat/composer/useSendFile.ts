import { useState } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { useToast } from '@/elements/useToast';
import { useVisit } from '@/elements/visit/Place';
import { isTooLarge } from '@/platform/chat/types';
import { reportError } from '@/platform/errorReports/reportError';
import type { LocalFile } from '@/platform/files/types';
import { useConversation } from '../conversation/Conversation';
import { createRepeatCheck } from './repeatedFiles';

export const useSendFile = () => {
  const { i18n } = useI18n();
  const toast = useToast();
  const visit = useVisit();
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
      const words = i18n.t(isTooLarge(error) ? 'errors.file_too_large' : 'errors.send_message');
      visit.goOn(() => toast.show(words, { type: 'danger' }));
    }
    setUploading(false);
  };

  return { send, isUploading };
};
