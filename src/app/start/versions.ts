import { isNewerVersion } from '@/platform/storeVersion/isNewerVersion';

const parse = (version: string) => {
  const [, numbers, preview] = /^v?(\d+\.\d+\.\d+)(-[0-9A-Za-z.-]+)?(?:\+[0-9A-Za-z.-]+)?$/.exec(version.trim()) ?? [];
  if (!numbers) throw new Error(`"${version}" is not a version`);
  return { numbers, isPreview: preview !== undefined };
};

/** Whether the installed version is older than the oldest one that the server still serves. */
export const isUpdateRequired = (installed: string, minimum: string) => {
  const [mine, needed] = [parse(installed), parse(minimum)];
  if (mine.numbers === needed.numbers) return mine.isPreview && !needed.isPreview;
  return isNewerVersion(needed.numbers, mine.numbers);
};
