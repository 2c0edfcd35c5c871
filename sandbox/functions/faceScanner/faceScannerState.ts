import type { AnalyzeScanResult, HistoryItemType } from '@/mini-apps/face-scanner/api/types';

/** One generation. Its pictures are named by the fields that hand out their addresses. */
export type StoredItem = {
  id: string;
  kind: HistoryItemType;
  userId: string;
  createdAt: string;
  pictures: Record<string, string>;
  facts: Record<string, unknown>;
};

type SharedResult = { id: string; type: 'analysis' | 'comparison'; itemId: string; sharedAt: string };

export const createFaceScannerState = () => ({
  items: [] as StoredItem[],
  shared: [] as SharedResult[],
  supportMessages: [] as { userId: string; message: string; platform: string }[],
  /** Credits taken, by person and month: "42 2026-03". */
  used: {} as Record<string, number>,
  maxCredits: 30,
  /** Who may make as many as they like. */
  testUsers: ['test-user'],

  /** While it is true, readings and pictures that were asked for wait. */
  isHeld: false,
  /** How new pictures are handed out; of "both", the address leads to another picture. */
  pictureForm: 'address' as 'base64' | 'address' | 'both' | 'none',
  /** What the next analyses say in place of what they would find. */
  reading: {} as Partial<AnalyzeScanResult>,
  /** Children whose pictures fail. */
  failedChildren: [] as ('boy' | 'girl')[],
  /** How long the address of a stored picture is good. */
  addressMinutes: 60,
});
