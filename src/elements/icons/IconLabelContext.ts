import { createContext } from 'react';

/** Whether icons say their name: they do in a button that has no other. */
export const IconLabelContext = createContext(false);
