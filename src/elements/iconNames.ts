import type { iconDrawings } from './iconDrawings';

export type IconName = keyof typeof iconDrawings;
