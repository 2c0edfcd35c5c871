import type { z } from 'zod';
import type { CustomCupSchema, UserSettingsSchema, WaterLogSchema } from '@/mini-apps/drink-water/api/endpoints';

type Drinker = {
  /** Missing until something was saved. Reminders go to its `oneSignalPlayerId`, if it is on. */
  settings?: z.output<typeof UserSettingsSchema>;
  drinks: z.output<typeof WaterLogSchema>[];
  cups: z.output<typeof CustomCupSchema>[];
};

export const createDrinkWaterState = () => ({
  /** By the id that the app gives for a person. */
  people: {} as Record<string, Drinker>,
});
