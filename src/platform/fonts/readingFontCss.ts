/** The phone's own face has every letter. */
export const readingFontCss = '';
