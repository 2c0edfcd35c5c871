import { useState } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { voiceNoteService } from '../voice/voiceNoteService';

/** Has a recording written down. The service keeps no copy, whatever comes of it. */
export const useDictation = (userId: string, isStillOpen: () => boolean) => {
  const { i18n } = useI18n();
  const [isUploading, setUploading] = useState(false);
  const [transcription, setTranscription] = useState('');

  const upload = async (path: string) => {
    setUploading(true);
    try {
      const { url, transcription: text } = await voiceNoteService.upload(path, userId);
      await voiceNoteService.delete(url, userId);
      if (text) setTranscription(text);
      else if (isStillOpen())
        showAlert(
          i18n.t('period_tracker.entry_details.transcription_failed'),
          i18n.t('period_tracker.entry_details.transcription_failed_message'),
        );
    } catch (error) {
      reportError(error);
      if (isStillOpen())
        showAlert(
          i18n.t('period_tracker.entry_details.upload_failed'),
          i18n.t('period_tracker.entry_details.upload_failed_message'),
        );
    }
    setUploading(false);
  };

  return { isUploading, transcription, upload, clear: () => setTranscription('') };
};
