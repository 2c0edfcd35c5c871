import { useReducedMotion } from '@/platform/motion/useReducedMotion';
import { useIsInFront } from './visit/VisitProvider';

/** Whether what moves by itself may do so: on the page in front, for people who like motion. */
export const useCanAnimate = () => {
  const isInFront = useIsInFront();
  const isReduced = useReducedMotion();
  return isInFront && !isReduced;
};
