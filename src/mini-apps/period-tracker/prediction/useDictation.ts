import { useState } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { useVisit } from '@/elements/visit/VisitProvider';
import { showAlert } from '@/platform/alerts/showAlert';
import { reportError } from '@/platform/errorReports/reportError';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { sendVoiceNote } from '../voice/sendVoiceNote';

/** Transcribes a recording. Afterwards the service's copy is deleted, even if there is no text. */
export const useDictation = (userId: string) => {
  const { t } = useI18n('period_tracker');
  const visit = useVisit();
  const [isUploading, setUploading] = useState(false);
  const [transcription, setTranscription] = useState('');

  const showError = (what: 'transcription_failed' | 'upload_failed') =>
    visit.runWhenInFront(() => showAlert(t(`entry_details.${what}`), t(`entry_details.${what}_message`)));

  const upload = async (uri: string) => {
    setUploading(true);
    const answer = await sendVoiceNote(uri, userId).catch(reportError);
    setUploading(false);
    if (!answer || answer.success === false) return showError('upload_failed');
    const { url: fileUrl, transcription: text } = answer;
    if (fileUrl) periodTrackerApiClient.post('/deleteVoiceNote', { fileUrl, userId }).catch(reportError);
    if (text) setTranscription(text);
    else showError('transcription_failed');
  };

  return { isUploading, transcription, upload, clear: () => setTranscription('') };
};
