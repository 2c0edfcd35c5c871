import { haptics } from '@/elements/haptics';

/** Adds a haptic tap to buttons that lead to coupons. */
export const withHapticTap = (act: () => void) => () => {
  haptics.softTap();
  act();
};
