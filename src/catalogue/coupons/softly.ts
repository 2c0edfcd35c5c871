import { haptics } from '@/elements/haptics';

/** What leads to coupons is felt when it is pressed. */
export const softly = (act: () => void) => () => {
  haptics.softTap();
  act();
};
