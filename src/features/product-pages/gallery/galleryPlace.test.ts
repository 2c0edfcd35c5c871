import { GALLERY_START, type GalleryEvent, type GalleryPlace, moveInGallery } from './galleryPlace';

const opened = (page: number): GalleryEvent => ({ type: 'opened', page });
const closed: GalleryEvent = { type: 'closed' };
const shown = (where: 'inPage' | 'fullScreen', page: number, tab = 0): GalleryEvent => ({
  type: 'pageShown',
  in: where,
  tab,
  page,
});
const chosen = (where: 'inPage' | 'fullScreen', tab: number): GalleryEvent => ({ type: 'tabChosen', in: where, tab });

test.each<[string, GalleryEvent[], Partial<GalleryPlace>]>([
  ['a swipe in the page changes the picture', [shown('inPage', 2)], { page: 2 }],
  ['another tab starts with its first picture', [shown('inPage', 2), chosen('inPage', 1)], { tab: 1 }],
  ['choosing the current tab changes nothing', [shown('inPage', 2), chosen('inPage', 0)], { page: 2 }],
  ['the full-screen gallery opens with the pressed picture', [opened(3)], { page: 3, isFullScreen: true }],
  ['closing the full-screen gallery keeps its picture', [opened(3), closed], { page: 3 }],
  [
    'after a swipe in full screen, the page shows the same picture',
    [opened(1), shown('fullScreen', 3), closed],
    { page: 3 },
  ],
  [
    'in full screen, ignores the first picture that the page’s new carousel reports',
    [opened(2), chosen('fullScreen', 1), shown('fullScreen', 2, 1), shown('inPage', 0, 1), closed],
    { tab: 1, page: 2 },
  ],
  [
    'ignores a swipe that ends after the tab has changed',
    [opened(0), chosen('fullScreen', 1), shown('fullScreen', 3, 0)],
    { tab: 1, page: 0, isFullScreen: true },
  ],
  [
    'in full screen, ignores swipes and tab changes that end in the page',
    [opened(1), shown('inPage', 2), chosen('inPage', 2)],
    { page: 1, isFullScreen: true },
  ],
])('%s', (_, events, place) => {
  expect(events.reduce(moveInGallery, GALLERY_START)).toEqual({ ...GALLERY_START, ...place });
});
