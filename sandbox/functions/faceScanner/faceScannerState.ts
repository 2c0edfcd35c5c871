import type { AnalyzeScanResult, HistoryItemType } from '@/mini-apps/face-scanner/api/types';

/** One stored result. The keys of `pictures` are the response fields for their URLs. */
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
  /** The used credits, by user and month: "42 2026-03". */
  used: {} as Record<string, number>,
  maxCredits: 30,
  /** Users without a limit. */
  testUsers: ['test-user'],

  /** While it is `true`, requests for readings and pictures have to wait. */
  isHeld: false,
  /** How new pictures are returned. With "both", the URL leads to another picture. */
  pictureForm: 'address' as 'base64' | 'address' | 'both' | 'none',
  /** Replaces parts of the next analyses. */
  reading: {} as Partial<AnalyzeScanResult>,
  /** Children whose pictures fail. */
  failedChildren: [] as ('boy' | 'girl')[],
  /** How long the URL of a stored picture is valid. */
  addressMinutes: 60,
});
