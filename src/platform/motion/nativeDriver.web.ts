/**
 * Turns the native driver off in the browser, which has none.
 */
export const USE_NATIVE_DRIVER = false;
