import { haptics } from '@/elements/haptics';

/** Adds a haptic tap to buttons that lead to coupons. */
export const withSoftTap = (act: () => void) => () => {
  haptics.softTap();
  act();
};
