import { useReducedMotion } from '@/platform/motion/useReducedMotion';
import { useIsPageInFront } from './useIsPageInFront';

/** Whether what moves by itself may do so: on the page in front, for people who like motion. */
export const useMayMove = () => {
  const isInFront = useIsPageInFront();
  const isReduced = useReducedMotion();
  return isInFront && !isReduced;
};
