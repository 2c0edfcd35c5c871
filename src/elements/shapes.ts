/** Styles of the small shapes that many things are drawn with. */

/** A box as high as it is wide, with something in its middle: a circle, unless its corners are given. */
export const disc = (size: number, borderRadius = size / 2) =>
  ({ width: size, height: size, alignItems: 'center', justifyContent: 'center', borderRadius }) as const;

/** A triangle without a width of its own, `half` to either side of its point. */
export const triangle = (way: 'up' | 'down', color: string, half: number, height = half) => ({
  borderLeftWidth: half,
  borderRightWidth: half,
  borderLeftColor: 'transparent',
  borderRightColor: 'transparent',
  ...(way === 'up'
    ? { borderBottomWidth: height, borderBottomColor: color }
    : { borderTopWidth: height, borderTopColor: color }),
});

/** Both upper corners, as of a sheet. */
export const roundTop = (radius: number) => ({ borderTopLeftRadius: radius, borderTopRightRadius: radius });

export const roundBottom = (radius: number) => ({ borderBottomLeftRadius: radius, borderBottomRightRadius: radius });
