import type { SplashScreenResponseSchema, SplashScreenSchema } from '@/api/home/splashSchemas';
import { canShow, countToolOpen } from './frequency';

export type SplashScreens = SplashScreenResponseSchema | undefined;

const MAIN_KEY = 'splash:primary';

const keyOf = ({ section_id = 'unknown' }: SplashScreenSchema) => `splash:secondary:${section_id}`;

/**
 * The splash of one section. The service sends it under the section's name, or under any name with the section's id. The `data`
 * around them may be missing.
 */
export const findSplash = (screens: SplashScreens, section: string) => {
  const splashes = (screens?.data ?? screens ?? {}) as Record<string, SplashScreenSchema | undefined>;
  return splashes[section] ?? Object.values(splashes).find((splash) => splash?.section_id === section);
};

/** A splash that is to be shown, with the keys under which the phone and analytics count it. */
export type SplashShowing = { splash: SplashScreenSchema; kind: 'main' | 'tool'; key: string; event: string };

/** The advertisement before the home, if it is due. */
export const prepareMainSplash = async (splash: SplashScreenSchema): Promise<SplashShowing | undefined> => {
  const isDue = await canShow({ key: MAIN_KEY, dailyCap: splash.daily_cap });
  return isDue ? { splash, kind: 'main', key: MAIN_KEY, event: 'home' } : undefined;
};

/** The splash before a health tool, if it is due. Each call counts as one opened tool. */
export const prepareToolSplash = async (
  screens: SplashScreens,
  section: string,
): Promise<SplashShowing | undefined> => {
  const isUsedToTools = await countToolOpen();
  const splash = findSplash(screens, section);
  if (!splash || !isUsedToTools) return undefined;
  const key = keyOf(splash);
  const pause = (screens?.meta?.global_cooldown_seconds ?? 0) * 1000;
  const isDue = await canShow({ key, dailyCap: splash.daily_cap, pause });
  return isDue ? { splash, kind: 'tool', key, event: splash.section_id ?? section } : undefined;
};
