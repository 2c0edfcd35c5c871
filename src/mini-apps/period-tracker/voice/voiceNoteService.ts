import { ExpectedError, reportError } from '@/platform/errorReports/reportError';
import { readBase64 } from '@/platform/files/files';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';

/** Gives back what is Base64 text already, which has no colon: only addresses do. */
const convertToBase64 = async (recording: string) => {
  if (!recording.startsWith('/') && !recording.includes(':')) return recording;
  try {
    return await readBase64(recording.startsWith('/') ? `file://${recording}` : recording);
  } catch (cause) {
    throw new ExpectedError('Audio file does not exist', { cause });
  }
};

const send = async (path: string, userId: string, entryId = '') => {
  const audioData = await convertToBase64(path);
  return periodTrackerApiClient.post('/uploadVoiceNote', { audioData, userId, entryId, transcribe: true });
};

/** What was said, as text. */
export const voiceNoteService = {
  convertToBase64,

  /** Keeps the recording with the service, until `delete`. */
  upload: async (path: string, userId: string, entryId?: string) => {
    const answer = await send(path, userId, entryId);
    if (!answer?.success || !answer.url) throw new ExpectedError(answer?.error || 'Upload failed');
    return { url: answer.url, transcription: answer.transcription || undefined };
  },

  transcribe: async (path: string, userId: string) => (await send(path, userId))?.transcription || undefined,

  /** Whether the service has deleted it. */
  delete: async (fileUrl: string, userId: string) => {
    const answer = await periodTrackerApiClient.post('/deleteVoiceNote', { fileUrl, userId }).catch(reportError);
    return answer?.success === true;
  },

  /** 75 seconds are "1:15". */
  formatDuration: (seconds: number) => `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`,
};
