import { readingFontCss } from '../fonts/readingFontCss';

/** A web view lays out a bare text for a desktop's window. What the text says about its looks holds over this. */
export const wrapHtml = (html: string) => `${html}
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>${readingFontCss} :where(body) { margin: 16px; font: 16px/1.5 Reading, sans-serif }</style>`;
