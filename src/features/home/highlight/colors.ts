type Color = string | undefined;

/** The campaign's colour, or `undefined` to keep the app's own. */
export const textColorStyle = (color: Color) => (color ? { color } : undefined);

export const backgroundStyle = (backgroundColor: Color) => (backgroundColor ? { backgroundColor } : undefined);
