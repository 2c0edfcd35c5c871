/** How long the page scrolls until its filter bar is at the top. */
export const SCROLL_TIME_MS = 200;
