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
  ['a swipe in the page', [shown('inPage', 2)], { page: 2 }],
  ['another group starts with its first picture', [shown('inPage', 2), chosen('inPage', 1)], { tab: 1 }],
  ['the group that is there already', [shown('inPage', 2), chosen('inPage', 0)], { page: 2 }],
  ['opened on a picture', [opened(3)], { page: 3, isFullScreen: true }],
  ['opened and closed', [opened(3), closed], { page: 3 }],
  ['swiped in full screen and closed', [opened(1), shown('fullScreen', 3), closed], { page: 3 }],
  [
    'another group in full screen: the carousel in the page is made anew and reports its first picture',
    [opened(2), chosen('fullScreen', 1), shown('fullScreen', 2, 1), shown('inPage', 0, 1), closed],
    { tab: 1, page: 2 },
  ],
  [
    'a swipe ends when its group has gone',
    [opened(0), chosen('fullScreen', 1), shown('fullScreen', 3, 0)],
    { tab: 1, page: 0, isFullScreen: true },
  ],
  [
    'a swipe and a change of group in the page end when the full-screen gallery is open',
    [opened(1), shown('inPage', 2), chosen('inPage', 2)],
    { page: 1, isFullScreen: true },
  ],
])('%s', (_, events, place) => {
  expect(events.reduce(moveInGallery, GALLERY_START)).toEqual({ ...GALLERY_START, ...place });
});
