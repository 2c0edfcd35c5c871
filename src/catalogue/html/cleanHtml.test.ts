import { cleanHtml } from './cleanHtml';

test.each([
  ['<p>Mild</p><script src="a.js">\nalert("</p>")\n</script><p>soap</p>', '<p>Mild</p><p>soap</p>'],
  ['<SCRIPT>alert(1)</Script >', ''],
  ['<style media="all">p { color: red }</style><b>Soap</b><style></style>', '<b>Soap</b>'],
  ['<p>The script</p>', '<p>The script</p>'],
])('cleans %j to %j', (html, shown) => {
  expect(cleanHtml(html)).toBe(shown);
});
