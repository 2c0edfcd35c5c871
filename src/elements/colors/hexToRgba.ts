const HEX = /^#?([0-9a-f]{3}|[0-9a-f]{6})$/i;

export const isHexColor = (color: string) => HEX.test(color);

/** "#DDD" and 0.4 give "rgba(221, 221, 221, 0.4)". */
export const hexToRgba = (color: string, alpha = 1) => {
  const digits = HEX.exec(color)?.[1];
  if (!digits) throw new Error('Invalid hex color format.');
  const pairs = digits.length === 3 ? [...digits].map((digit) => digit + digit) : digits.match(/../g);
  if (!(alpha >= 0 && alpha <= 1)) throw new Error('Alpha value must be between 0 and 1.');
  return `rgba(${pairs?.map((pair) => Number.parseInt(pair, 16)).join(', ')}, ${alpha})`;
};
