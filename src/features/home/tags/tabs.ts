import type { HomeCategoryTagSchema, HomeOfflineDiscountSchema } from '@/api/home/schemas';

export type HomeTab = HomeCategoryTagSchema | HomeOfflineDiscountSchema;

/** All branches with a discount on bills share one tab. */
export const isDiscount = (tab: HomeTab): tab is HomeOfflineDiscountSchema => tab.type === 'offline_discount';
