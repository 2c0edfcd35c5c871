/** Not needed on a phone, whose own font has all letters. */
export const readingFontCss = '';
