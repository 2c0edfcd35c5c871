/** Does nothing: the phone build contains the fonts (see app.config.ts). */
export const registerFonts = () => {};
