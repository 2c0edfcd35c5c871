import { createContext } from 'react';

/** Whether icons have a label for screen readers: only in a button that has no text. */
export const IconLabelContext = createContext(false);
