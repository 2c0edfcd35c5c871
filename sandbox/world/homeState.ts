import type { SplashScreenSchema, SplashSlotsSchema } from '@/api/home/splashSchemas';

type Splashes = Partial<Record<keyof SplashSlotsSchema, Partial<SplashScreenSchema>>>;

/** What the shop's staff can change on the home page. */
export const createHomeState = () => ({
  /** Whether a full-screen ad is shown at the app's start. */
  hasMainSplash: false,
  /** Replaces fields of the full-screen ads. */
  splashes: {} as Splashes,
  /** The shortest time between two of them, in seconds. */
  splashPause: 3600,
});
