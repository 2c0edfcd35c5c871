type Color = string | undefined;

/** A campaign brings its colours along. Where it has none, the app's own stay. */
export const inColor = (color: Color) => (color ? { color } : undefined);

export const onColor = (backgroundColor: Color) => (backgroundColor ? { backgroundColor } : undefined);
