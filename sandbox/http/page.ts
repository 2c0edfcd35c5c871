import { html } from './responses';

const faces = [400, 600, 700].map(
  (weight) => `@font-face { font-family: Page; font-weight: ${weight}; src: url(/fonts/${weight}) }`,
);

const BASE = `${faces.join('\n')}
  * { box-sizing: border-box; margin: 0 }
  body { font: 16px/1.45 Page, sans-serif; color: #1d2b36 }
  button, input { font: inherit }`;

type Page = { title: string; language: string; style: string; body: string };

/** A web page with a phone's layout. */
export const page = ({ title, language, style, body }: Page) =>
  html(`<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>${BASE}${style}</style>
${body}
</html>`);
