import { useReducedMotion } from '@/platform/motion/useReducedMotion';
import { useIsInFront } from './visit/Place';

/** Whether what moves by itself may do so: on the page in front, for people who like motion. */
export const useMayMove = () => {
  const isInFront = useIsInFront();
  const isReduced = useReducedMotion();
  return isInFront && !isReduced;
};
