import { type BuildKey, bundledSettings } from './bundledSettings';

export const buildConfig: Readonly<Record<BuildKey, string | undefined>> = bundledSettings;
