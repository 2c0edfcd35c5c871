import type { z } from 'zod';
import type { CustomCupSchema, UserSettingsSchema } from '@/mini-apps/drink-water/api/endpoints';
import type { WithNulls } from '../../http/WithNulls';

type Drink = { id: string; amountMl: number; cupId?: string; cupName?: string; timestamp: string };

type Drinker = {
  /** Missing until something was saved. Reminders go to its `oneSignalPlayerId`, if it is on. */
  settings?: WithNulls<z.output<typeof UserSettingsSchema>>;
  drinks: Drink[];
  cups: z.output<typeof CustomCupSchema>[];
};

export const createDrinkWaterState = () => ({
  /** By the id that the app gives for a person. */
  people: {} as Record<string, Drinker>,
});
