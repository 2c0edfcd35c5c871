import { z } from 'zod';

/** A full-screen interstitial. */
export const SplashScreenSchema = z.object({
  id: z.number(),
  type: z.string(),
  /** The screen it belongs to. */
  section_id: z.string().optional(),
  image_url: z.url(),
  /** The page to open when `target_type` is "WebURL". */
  link: z.url().optional(),
  target_type: z.string().optional(),
  target_id: z.number().optional(),
  skip_timer_seconds: z.number().optional(),
  daily_cap: z.number().optional(),
  cta_label: z.string().optional(),
  mini_app_name: z.string().optional(),
  logo_type: z.enum(['light', 'dark']).optional(),
  swipe_cta: z
    .object({
      title: z.string(),
      description: z.string(),
      title_color: z.string().optional(),
      description_color: z.string().optional(),
    })
    .optional(),
});
export type SplashScreenSchema = z.infer<typeof SplashScreenSchema>;

const slot = SplashScreenSchema.optional();

/** One interstitial for the home tab, and one for each mini-app, shown before it opens. */
export const SplashSlotsSchema = z.object({
  main_screen: slot,
  calorie_tracker: slot,
  air_quality_analyzer: slot,
  spiritual_wellness: slot,
  baby_cry_analyzer: slot,
  drink_water_reminder: slot,
  period_tracker: slot,
  pill_reminder: slot,
  ehr_analyzer: slot,
  face_skin_scanner: slot,
});
export type SplashSlotsSchema = z.infer<typeof SplashSlotsSchema>;

export const SplashScreenResponseSchema = z.object({
  /** By screen, or as a list in which each entry has its `section_id`. */
  data: z.union([SplashSlotsSchema, z.array(SplashScreenSchema)]).optional(),
  meta: z
    .object({
      /** The least time between two interstitials of the mini-apps. */
      global_cooldown_seconds: z.number().optional(),
    })
    .optional(),
});
export type SplashScreenResponseSchema = z.infer<typeof SplashScreenResponseSchema>;
