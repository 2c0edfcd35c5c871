import { createContext } from 'react';

/** What a screen does when a picture was taken of it. */
export const ScreenshotContext = createContext<(() => void) | undefined>(undefined);
