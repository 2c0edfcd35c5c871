/** The URL of a picture, or a link to a video. */
export type MediaItem = { image: string } | { video: string };

type MediaType = 'package' | 'brand' | 'branch' | 'review';

export type MediaGalleryTab = { type: MediaType; data: MediaItem[] };

type Media = Partial<Record<MediaType, readonly (MediaItem | null)[] | null>>;

const toItem = (entry: MediaItem): MediaItem => ('image' in entry ? { image: entry.image } : entry);

/** A record's media in groups, in the order of `types`. Empty groups are left out. */
export const transformMediaData = (media: Media, types: readonly MediaType[]): MediaGalleryTab[] =>
  types
    .map((type) => ({ type, data: (media[type] ?? []).filter((entry) => entry !== null).map(toItem) }))
    .filter(({ data }) => data.length > 0);
