/** The phone build brings its fonts under their names: see app.config.ts. */
export const registerFonts = () => {};
