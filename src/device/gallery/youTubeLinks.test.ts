import { extractThumbnailUrl, extractVideoId, isValidYouTubeLink } from './youTubeLinks';

const ID = 'a1B2-c3_D4e';

test.each([
  [`https://youtu.be/${ID}`, true, ID],
  [`http://www.youtube.com/watch?list=x&v=${ID}&t=3`, true, ID],
  [`youtube.com/embed/${ID}xyz`, true, ID],
  [`https://m.youtube.com/watch?v=${ID}`, false, ID],
  ['https://youtu.be/', false, undefined],
  [`https://youtu.be/${ID}\n`, false, ID],
  [`see https://youtu.be/${ID}`, false, ID],
  [ID, false, undefined],
])('%j', (link, isValid, id) => {
  expect(isValidYouTubeLink(link)).toBe(isValid);
  expect(extractVideoId(link)).toBe(id);
});

test('preview pictures', () => {
  expect(extractThumbnailUrl(ID)).toMatch(`/vi/${ID}/default.jpg`);
  expect(extractThumbnailUrl(ID, 'sd')).toMatch(`/vi/${ID}/sddefault.jpg`);
});
