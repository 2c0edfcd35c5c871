/*
 * Builds the splash screens by slot, each from defaults over which the world's `splashes` are
 * laid. The home layout sends the whole set, and the splash request picks one slot from it.
 */
import type { SplashScreenSchema, SplashSlotsSchema } from '@/api/home/splashSchemas';
import type { WithNulls } from '../../http/WithNulls';
import { type LocalText, text } from '../../world/LocalText';
import type { View } from '../view';

/**
 * The position matters: it gives the id and the picture, from 500 for the first to 503 for the
 * last. Append new entries, because inserting one renumbers those behind it.
 */
const MINI_APPS: [slot: Exclude<keyof SplashSlotsSchema, 'main_screen' | 'pill_reminder'>, name: LocalText][] = [
  ['calorie_tracker', text('Calorie tracker', 'นับแคลอรี', 'Penghitung kalori')],
  ['air_quality_analyzer', text('Air quality', 'คุณภาพอากาศ', 'Kualitas udara')],
  ['spiritual_wellness', text('Spiritual wellness', 'ดูดวงและจิตใจ', 'Ketenangan batin')],
  ['drink_water_reminder', text('Drink water', 'เตือนดื่มน้ำ', 'Minum air')],
];

/** The full-screen ads: one at the app's start, if a test has switched it on, and one before some of the health tools. */
export const splashScreens = (view: View): WithNulls<SplashSlotsSchema> => {
  const { hasMainSplash, splashes } = view.world.home;
  // The overrides are spread last so that they win, field by field; a slot without any keeps the
  // defaults. Overriding `id` alone doesn't change the picture, whose name comes from `index`.
  const secondary = ([slot, name]: (typeof MINI_APPS)[number], index: number): SplashScreenSchema => ({
    id: 500 + index,
    type: 'splash_screen',
    section_id: slot,
    image_url: view.picture(`splash/${500 + index}`),
    target_type: 'CategoryTag',
    target_id: 301,
    skip_timer_seconds: 3,
    daily_cap: 1,
    cta_label: view.text(text('See check-ups', 'ดูแพ็กเกจตรวจสุขภาพ', 'Lihat check-up')),
    mini_app_name: view.text(name),
    logo_type: 'light',
    ...splashes[slot],
  });
  // Built on every call but handed out only if `hasMainSplash` is set. Overrides alone don't make
  // it appear: the slot is then null.
  const main: SplashScreenSchema = {
    id: 499,
    type: 'splash_screen',
    section_id: 'main_screen',
    image_url: view.picture('splash/499'),
    target_type: 'MobileWidget',
    target_id: 301,
    skip_timer_seconds: 3,
    daily_cap: 1,
    logo_type: 'light',
    swipe_cta: {
      title: view.text(text('Swipe up', 'ปัดขึ้น', 'Geser ke atas')),
      description: view.text(text('A week of smiles', 'สัปดาห์แห่งรอยยิ้ม', 'Pekan senyum')),
    },
    ...splashes.main_screen,
  };
  return {
    main_screen: hasMainSplash ? main : null,
    ...Object.fromEntries(MINI_APPS.map((app, index) => [app[0], secondary(app, index)])),
  };
};
