/** Animations run beside the script, where the host can do it. */
export const USE_NATIVE_DRIVER = true;
