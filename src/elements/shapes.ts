/** Styles for common shapes. */

/** A circle, or a square if `borderRadius` is given, with centred content. */
export const disc = (size: number, borderRadius = size / 2) =>
  ({ width: size, height: size, alignItems: 'center', justifyContent: 'center', borderRadius }) as const;

/** A triangle made of borders. Its base is twice `half` wide. */
export const triangle = (way: 'up' | 'down', color: string, half: number, height = half) => ({
  borderLeftWidth: half,
  borderRightWidth: half,
  borderLeftColor: 'transparent',
  borderRightColor: 'transparent',
  ...(way === 'up'
    ? { borderBottomWidth: height, borderBottomColor: color }
    : { borderTopWidth: height, borderTopColor: color }),
});

export const roundTop = (radius: number) => ({ borderTopLeftRadius: radius, borderTopRightRadius: radius });

export const roundBottom = (radius: number) => ({ borderBottomLeftRadius: radius, borderBottomRightRadius: radius });
