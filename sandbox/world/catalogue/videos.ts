import type { Package } from './types';

/** Best sellers are filmed. A video's id names its package: "200101_vid1". */
export const videoIdsOf = ({ id, topSeller }: Package) => (topSeller ? [`${id}_vid1`, `${id}_vid2`] : []);
