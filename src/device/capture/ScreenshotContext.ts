import { createContext } from 'react';

/** Called when the user has taken a screenshot of the screen. */
export const ScreenshotContext = createContext<(() => void) | undefined>(undefined);
