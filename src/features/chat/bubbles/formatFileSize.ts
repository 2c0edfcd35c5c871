const UNITS = ['B', 'KB', 'MB', 'GB'];

/** "1.5 KB" */
export const formatFileSize = (bytes: number) => {
  if (!bytes) return '0 B';
  const step = Math.min(Math.floor(Math.log(bytes) / Math.log(1024)), UNITS.length - 1);
  return `${Math.round((bytes / 1024 ** step) * 100) / 100} ${UNITS[step]}`;
};
