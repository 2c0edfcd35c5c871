import { createContext } from 'react';

/** Says to what belongs to a page that the page is there but not shown; its dialogs and sheets stay away with it. */
export const PageAway = createContext(false);
