/** A browser lets no page flash. */
export const hasFlash = async () => false;
