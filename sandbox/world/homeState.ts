import type { SplashScreenSchema, SplashSlotsSchema } from '@/api/home/splashSchemas';

type Splashes = Partial<Record<keyof SplashSlotsSchema, Partial<SplashScreenSchema>>>;

/** What the shop's marketing decides from day to day. */
export const createHomeState = () => ({
  /** Whether the home opens behind a full-screen advertisement. */
  hasMainSplash: false,
  /** Fields laid over the season's interstitials. */
  splashes: {} as Splashes,
  /** The least seconds between two of them. */
  splashPause: 3600,
});
