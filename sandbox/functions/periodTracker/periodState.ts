import type { PeriodEntry } from '@/mini-apps/period-tracker/api/endpoints';
import type { PeriodBody } from '@/mini-apps/period-tracker/api/periodTrackerApiClient';

/** Lets a caller have predictions worked out anew. */
export const PERIOD_BATCH_KEY = 'sandbox-period-batch';

export type StoredProfile = PeriodBody<'createUser'>;

export const createPeriodState = () => ({
  /** By user id. */
  profiles: {} as Record<string, StoredProfile>,
  entries: [] as PeriodEntry[],
  photos: [] as { name: string; userId: string }[],
  /** How many seconds an address of a photo is good for. */
  photoLife: 3600,
  voiceNotes: [] as { url: string; userId: string; entryId: string; bytes: number }[],
  /** What the next recordings say; null: nothing that can be understood. Left out, it depends on the recording. */
  heard: undefined as string | null | undefined,
  supportMessages: [] as { userId: string; message: string; platform: string }[],
});
