import type { HomeCategoryTagSchema, HomeOfflineDiscountSchema } from '@/api/home/schemas';

export type HomeTab = HomeCategoryTagSchema | HomeOfflineDiscountSchema;

/** The branches that take something off bills have one tab together. */
export const isDiscount = (tab: HomeTab): tab is HomeOfflineDiscountSchema => tab.type === 'offline_discount';
