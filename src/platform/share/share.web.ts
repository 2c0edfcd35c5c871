import { reportCall } from '../browser/reportCall';
import type { SharedFile, SharedText, ShareResult } from './types';

export type { ShareResult } from './types';

export const shareText = async (text: SharedText): Promise<ShareResult> => {
  reportCall('share', 'text', text);
  return 'shared';
};

export const shareFile = async ({ uri, ...file }: SharedFile): Promise<ShareResult> => {
  reportCall('share', 'file', file);
  return uri ? 'shared' : 'dismissed';
};
