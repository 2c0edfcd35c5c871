/** Whether the back camera can light up what it sees. */
export const hasFlash = true;
