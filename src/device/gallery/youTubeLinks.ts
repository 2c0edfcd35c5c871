import { YOUTUBE_PICTURES_URL } from '@/base/config';

/** The id comes after a slash or "v=" in all forms of YouTube links. */
export const extractVideoId = (link: string) => /(?:\/|v=)([\w-]{11})/.exec(link)?.[1];

export const extractThumbnailUrl = (id: string, quality: '' | 'sd' = '') =>
  `${YOUTUBE_PICTURES_URL}/vi/${id}/${quality}default.jpg`;
