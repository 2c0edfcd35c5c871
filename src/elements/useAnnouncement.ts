import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Lets screen readers read a text that has just appeared. In a browser they do so by the role "alert", but not on the phone. */
export const useAnnouncement = (text = '') =>
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
