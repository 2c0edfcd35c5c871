import { readBase64 } from '@/platform/files/files';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';

/** Has a recording written down. The service keeps it until it is told to delete it. */
export const sendVoiceNote = async (uri: string, userId: string) => {
  const audioData = await readBase64(uri);
  return periodTrackerApiClient.post('/uploadVoiceNote', { audioData, userId, entryId: '', transcribe: true });
};
