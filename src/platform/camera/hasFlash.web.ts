/** A web page can't use the flash. */
export const hasFlash = async () => false;
