import type { CustomCup } from '../api/waterReminderApiClient';

export type Cup = Pick<CustomCup, 'id' | 'name' | 'amountMl'>;

/** The assistant's own cup, which every user has. The service accepts its id, but doesn't list it. */
export const DEFAULT_CUP = { id: 'default-love-my-job-mug', name: "Ruvo's Mug", amountMl: 350 };

/** In millilitres. */
export const POPULAR_CUP_SIZES = [150, 200, 250, 300, 350, 500];
