type Color = string | undefined;

/** A campaign brings its colours along. Where it has none, the app's own stay. */
export const textColorStyle = (color: Color) => (color ? { color } : undefined);

export const backgroundStyle = (backgroundColor: Color) => (backgroundColor ? { backgroundColor } : undefined);
