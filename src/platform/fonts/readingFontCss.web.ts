const regular = require('@expo-google-fonts/noto-sans-thai/400Regular/NotoSansThai_400Regular.ttf');
const semiBold = require('@expo-google-fonts/noto-sans-thai/600SemiBold/NotoSansThai_600SemiBold.ttf');

/** A frame can't use the app's fonts, and a computer may have none with Thai letters. */
export const readingFontCss = `
  @font-face { font-family: Reading; src: url("${regular}") }
  @font-face { font-family: Reading; font-weight: 600 900; src: url("${semiBold}") }
`;
