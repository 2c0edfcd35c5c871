/** Of the clock and the signs in the phone's bars, not of what is behind them. */
export type SystemBarsProps = { style: 'dark' | 'light' };
