/** On the phone, animations run outside of JavaScript. */
export const USE_NATIVE_DRIVER = true;
