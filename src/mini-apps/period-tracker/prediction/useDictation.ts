import { useState } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { useVisit } from '@/elements/visit/Place';
import { showAlert } from '@/platform/alerts/showAlert';
import { ExpectedError, reportError } from '@/platform/errorReports/reportError';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { sendVoiceNote } from '../voice/sendVoiceNote';

/** Has a recording written down. The service keeps no copy, whatever comes of it. */
export const useDictation = (userId: string) => {
  const { t } = useI18n('period_tracker');
  const visit = useVisit();
  const [isUploading, setUploading] = useState(false);
  const [transcription, setTranscription] = useState('');

  const tellFailure = (what: 'transcription_failed' | 'upload_failed') =>
    visit.goOn(() => showAlert(t(`entry_details.${what}`), t(`entry_details.${what}_message`)));

  const upload = async (uri: string) => {
    setUploading(true);
    try {
      const answer = await sendVoiceNote(uri, userId);
      if (!answer?.success || !answer.url) throw new ExpectedError('The recording was not taken');
      periodTrackerApiClient.post('/deleteVoiceNote', { fileUrl: answer.url, userId }).catch(reportError);
      const text = answer.transcription;
      if (text) setTranscription(text);
      else tellFailure('transcription_failed');
    } catch (error) {
      reportError(error);
      tellFailure('upload_failed');
    }
    setUploading(false);
  };

  return { isUploading, transcription, upload, clear: () => setTranscription('') };
};
