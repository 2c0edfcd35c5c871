import type { iconDrawings } from './icons/iconDrawings';

export type IconName = keyof typeof iconDrawings;
