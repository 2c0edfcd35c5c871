import { extractThumbnailUrl, extractVideoId } from './youTubeLinks';

const ID = 'a1B2-c3_D4e';

test.each([
  [`https://youtu.be/${ID}`, ID],
  [`http://www.youtube.com/watch?list=x&v=${ID}&t=3`, ID],
  [`youtube.com/embed/${ID}xyz`, ID],
  ['https://youtu.be/', undefined],
  [ID, undefined],
])('%j', (link, id) => {
  expect(extractVideoId(link)).toBe(id);
});

test('preview pictures', () => {
  expect(extractThumbnailUrl(ID)).toMatch(`/vi/${ID}/default.jpg`);
  expect(extractThumbnailUrl(ID, 'sd')).toMatch(`/vi/${ID}/sddefault.jpg`);
});
