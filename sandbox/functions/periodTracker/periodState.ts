import type { PeriodEntry } from '@/mini-apps/period-tracker/api/endpoints';
import type { PeriodBody } from '@/mini-apps/period-tracker/api/periodTrackerApiClient';

/** The key that callers need to request new predictions. */
export const PERIOD_BATCH_KEY = 'sandbox-period-batch';

export type StoredProfile = PeriodBody<'createUser'>;

export const createPeriodState = () => ({
  /** By user id. */
  profiles: {} as Record<string, StoredProfile>,
  entries: [] as PeriodEntry[],
  photos: [] as { name: string; userId: string }[],
  /** How many seconds the URL of a photo is valid. */
  photoLife: 3600,
  voiceNotes: [] as { url: string; userId: string; entryId: string; bytes: number }[],
  /** The transcription of the next recordings. `null`: nothing could be understood. `undefined`: it depends on the recording. */
  heard: undefined as string | null | undefined,
  supportMessages: [] as { userId: string; message: string; platform: string }[],
});
