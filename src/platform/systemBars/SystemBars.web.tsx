import type { SystemBarsProps } from './types';

/** A browser's bars are its own. */
export const SystemBars = (_props: SystemBarsProps) => null;
