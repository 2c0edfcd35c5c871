/** `style` is for the clock and the icons in the phone's bars, not for their background. */
export type SystemBarsProps = { style: 'dark' | 'light' };
