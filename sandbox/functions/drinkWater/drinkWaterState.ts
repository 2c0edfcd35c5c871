import type { z } from 'zod';
import type { CustomCupSchema, UserSettingsSchema } from '@/mini-apps/drink-water/api/endpoints';
import type { WithNulls } from '../../http/WithNulls';

type Drink = { id: string; amountMl: number; cupId?: string; cupName?: string; timestamp: string };

type Drinker = {
  /** `undefined` until something was saved. Reminders would go to its `oneSignalPlayerId`. */
  settings?: WithNulls<z.output<typeof UserSettingsSchema>>;
  drinks: Drink[];
  cups: z.output<typeof CustomCupSchema>[];
};

export const createDrinkWaterState = () => ({
  /** By user id. */
  people: {} as Record<string, Drinker>,
});
