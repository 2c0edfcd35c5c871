import { useReducedMotion } from '@/platform/motion/useReducedMotion';
import { useIsInFront } from './visit/VisitProvider';

/** Whether animations may run: only on the page in front, and not if the user prefers reduced motion. */
export const useCanAnimate = () => {
  const isInFront = useIsInFront();
  const isReduced = useReducedMotion();
  return isInFront && !isReduced;
};
