import type { Package } from './types';

/** The videos of a package: "200101_vid1". Only best sellers have any. */
export const videoIdsOf = ({ id, topSeller }: Package) => (topSeller ? [`${id}_vid1`, `${id}_vid2`] : []);
