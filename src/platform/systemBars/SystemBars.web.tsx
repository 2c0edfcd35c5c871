import type { SystemBarsProps } from './types';

/** Does nothing: a page can't change the browser's bars. */
export const SystemBars = (_props: SystemBarsProps) => null;
