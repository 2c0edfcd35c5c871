import { extractThumbnailUrl, extractVideoId } from './youTubeLinks';

const ID = 'a1B2-c3_D4e';

test.each([
  [`https://youtu.be/${ID}`, ID],
  [`http://www.youtube.com/watch?list=x&v=${ID}&t=3`, ID],
  [`youtube.com/embed/${ID}xyz`, ID],
  ['https://youtu.be/', undefined],
  [ID, undefined],
])('the video id in %j is %j', (link, id) => {
  expect(extractVideoId(link)).toBe(id);
});

test('builds thumbnail URLs for both sizes', () => {
  expect(extractThumbnailUrl(ID)).toMatch(`/vi/${ID}/default.jpg`);
  expect(extractThumbnailUrl(ID, 'sd')).toMatch(`/vi/${ID}/sddefault.jpg`);
});
