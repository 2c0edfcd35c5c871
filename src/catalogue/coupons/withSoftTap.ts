import { haptics } from '@/elements/haptics';

/** What leads to coupons is felt when it is pressed. */
export const withSoftTap = (act: () => void) => () => {
  haptics.softTap();
  act();
};
