import { cleanDescription } from './cleanDescription';

test.each([
  ['<p><img src="a" class="wide desktop-element-things x"></p><p>Text</p>', '<p>Text</p>'],
  ["<p><figure> <img class='in-app__hide' src='a'> </figure></p>", ''],
  ['<p class="x"></p><img class="photo" src="a">', '<p class="x"></p><img class="photo" src="a">'],
])('cleans %s', (html, clean) => {
  expect(cleanDescription(html)).toBe(clean);
});
