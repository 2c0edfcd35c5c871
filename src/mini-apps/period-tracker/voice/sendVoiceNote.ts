import { readBase64 } from '@/platform/files/files';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';

/** Has a recording transcribed by the service, which keeps the file until it is deleted. */
export const sendVoiceNote = async (uri: string, userId: string) => {
  const audioData = await readBase64(uri);
  return periodTrackerApiClient.post('/uploadVoiceNote', { audioData, userId, entryId: '', transcribe: true });
};
