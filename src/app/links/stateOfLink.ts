import { getStateFromPath } from '@react-navigation/native';
import { linkingConfig } from '@/app/routes/linkingConfig';

/**
 * The pages that an app link opens; undefined for any other address. They get only what the link's pattern names, never
 * its query. A percent sign that encodes nothing stands for itself.
 */
export const stateOfLink = (url: string) => {
  const prefix = linkingConfig.prefixes.find((start) => url.startsWith(start));
  if (prefix === undefined) return undefined;
  const [path = ''] = url.slice(prefix.length).split('?');
  return getStateFromPath(path.replace(/%(?![0-9a-f]{2})/gi, '%25'), linkingConfig.config);
};
