/**
 * The current tab and page of a gallery. The gallery in the page and the full-screen one over it share them, but only the one in
 * front can change them.
 */
export type GalleryPlace = { tab: number; page: number; isFullScreen: boolean };

type Gallery = 'inPage' | 'fullScreen';

export type GalleryEvent =
  | { type: 'opened'; page: number }
  | { type: 'closed' }
  | { type: 'tabChosen'; in: Gallery; tab: number }
  /** `tab`: the tab that the carousel belongs to. */
  | { type: 'pageShown'; in: Gallery; tab: number; page: number };

export const GALLERY_START: GalleryPlace = { tab: 0, page: 0, isFullScreen: false };

export const moveInGallery = (place: GalleryPlace, event: GalleryEvent): GalleryPlace => {
  if (event.type === 'opened') return { ...place, page: event.page, isFullScreen: true };
  if (event.type === 'closed') return { ...place, isFullScreen: false };

  const isInFront = (event.in === 'fullScreen') === place.isFullScreen;
  if (!isInFront) return place;
  if (event.type === 'tabChosen') return event.tab === place.tab ? place : { ...place, tab: event.tab, page: 0 };
  // A carousel may still come to rest when the tab has changed.
  return event.tab === place.tab ? { ...place, page: event.page } : place;
};
