import type { BuildKey } from './bundledSettings';

type Settings = Readonly<Partial<Record<BuildKey, string>>>;

/** One browser build serves both countries: "/config.js" of its own origin brings the settings before it starts. */
const { tavoroConfig = {} } = globalThis as { tavoroConfig?: Settings };

export const buildConfig = tavoroConfig as Readonly<Record<BuildKey, string | undefined>>;
