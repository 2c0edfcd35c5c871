import { YOUTUBE_PICTURES_URL } from '@/base/config';

/** Stands behind a slash or "v=" in every form of link. */
export const extractVideoId = (link: string) => /(?:\/|v=)([\w-]{11})/.exec(link)?.[1];

export const extractThumbnailUrl = (id: string, quality: '' | 'sd' = '') =>
  `${YOUTUBE_PICTURES_URL}/vi/${id}/${quality}default.jpg`;
