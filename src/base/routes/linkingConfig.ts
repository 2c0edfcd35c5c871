import type { LinkingOptions } from '@react-navigation/native';
import { PREFIXES } from '../config';
import { pageLinks } from './pageLinks';
import type { RootRoutes } from './RootRoutes';

/** Turns an app link into the screen that it opens. */
export const linkingConfig = {
  prefixes: PREFIXES,
  config: { screens: pageLinks } as NonNullable<LinkingOptions<RootRoutes>['config']>,
};
