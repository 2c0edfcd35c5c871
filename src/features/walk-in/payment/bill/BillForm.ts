import type { LocalFile } from '@/platform/files/files';

export type BillForm = {
  /** As it is typed. */
  consumption: string;
  branch_id: number | undefined;
  receipt: LocalFile | undefined;
};
