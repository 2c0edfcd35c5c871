import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { reportError } from '../errorReports/reportError';

/** Whether the user prefers reduced motion. `true` until that is known. */
export const useReducedMotion = () => {
  const [isReduced, setReduced] = useState(true);
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(setReduced, reportError);
    const changes = AccessibilityInfo.addEventListener('reduceMotionChanged', setReduced);
    return () => changes.remove();
  }, []);
  return isReduced;
};
