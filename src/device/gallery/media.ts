/** A picture's address or a link to a video. */
export type MediaItem = { image: string } | { video: string };

type MediaType = 'package' | 'brand' | 'branch' | 'review';

export type MediaGalleryTab = { type: MediaType; data: MediaItem[] };

type Media = Partial<Record<MediaType, readonly (MediaItem | null)[] | null>>;

const toItem = (entry: MediaItem): MediaItem => ('image' in entry ? { image: entry.image } : entry);

/** The groups of a record's media that hold anything, in the order of `types`. */
export const transformMediaData = (media: Media, types: readonly MediaType[]): MediaGalleryTab[] =>
  types
    .map((type) => ({ type, data: (media[type] ?? []).filter((entry) => entry !== null).map(toItem) }))
    .filter(({ data }) => data.length > 0);
