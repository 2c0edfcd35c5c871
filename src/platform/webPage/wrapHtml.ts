import { readingFontCss } from '../fonts/readingFontCss';

/** Without a viewport, a web view lays out the text for a desktop. The text's own styles win over those added here. */
export const wrapHtml = (html: string) => `${html}
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>${readingFontCss} :where(body) { margin: 16px; font: 16px/1.5 Reading, sans-serif }</style>`;
