import type { CustomCup } from '../api/waterReminderApiClient';

export type Cup = Pick<CustomCup, 'id' | 'name' | 'amountMl'>;

/** The assistant's own mug, which everybody has. The service knows it by this id and keeps no record of it. */
export const DEFAULT_CUP = { id: 'default-love-my-job-mug', name: "Ruvo's Mug", amountMl: 350 };

/** Millilitres. */
export const POPULAR_CUP_SIZES = [150, 200, 250, 300, 350, 500];
