/** Capital letters as lines, six units high, each with its width. A font in each card would make a spread of ten too large. */
const LETTERS: Record<string, [width: number, line: string]> = {
  A: [4, 'M0 6 2 0l2 6M.7 4h2.6'],
  C: [4, 'M4 1.2C3.4.4 2.8 0 2.2 0 1 0 0 1.2 0 3s1 3 2.2 3c.6 0 1.2-.4 1.8-1.2'],
  D: [4, 'M0 0v6h1.6C3.2 6 4 4.8 4 3S3.2 0 1.6 0z'],
  E: [3.5, 'M3.5 0H0v6h3.5M0 3h3'],
  F: [3.5, 'M3.5 0H0v6M0 3h3'],
  G: [4.2, 'M4 1.2C3.4.4 2.8 0 2.2 0 1 0 0 1.2 0 3s1 3 2.2 3c.8 0 1.5-.4 2-1.1V3.2H2.5'],
  H: [4, 'M0 0v6M4 0v6M0 3h4'],
  I: [0.4, 'M.2 0v6'],
  J: [3, 'M3 0v4.4C3 5.4 2.4 6 1.5 6S0 5.4 0 4.6'],
  K: [4, 'M0 0v6M3.8 0 0 3.4M1.4 2.2 4 6'],
  L: [3.4, 'M0 0v6h3.4'],
  M: [4.8, 'M0 6V0l2.4 3.6L4.8 0v6'],
  N: [4, 'M0 6V0l4 6V0'],
  O: [4.4, 'M2.2 0C1 0 0 1.2 0 3s1 3 2.2 3 2.2-1.2 2.2-3S3.4 0 2.2 0z'],
  P: [3.9, 'M0 6V0h2.2a1.7 1.7 0 010 3.4H0'],
  Q: [4.6, 'M2.2 0C1 0 0 1.2 0 3s1 3 2.2 3 2.2-1.2 2.2-3S3.4 0 2.2 0zM2.9 4.3 4.6 6.4'],
  R: [3.9, 'M0 6V0h2.2a1.7 1.7 0 010 3.4H0M2 3.4 3.9 6'],
  S: [3.7, 'M3.6 1C3.2.4 2.6 0 1.9 0 .9 0 .2.6.2 1.5c0 2 3.5 1 3.5 3C3.7 5.4 2.9 6 1.9 6 1.1 6 .4 5.6 0 4.9'],
  T: [4, 'M0 0h4M2 0v6'],
  U: [4, 'M0 0v3.8C0 5.2.8 6 2 6s2-.8 2-2.2V0'],
  V: [4, 'M0 0l2 6 2-6'],
  W: [5.6, 'M0 0l1.4 6 1.4-4.5L4.2 6 5.6 0'],
  X: [4, 'M0 0l4 6M4 0 0 6'],
};

const SPACE: [number, string] = [1.6, ''];
const GAP = 1.3;

/** Draws capital letters around `x`, with their top at `y`. They are as wide as `room` and as high as `height` at most. */
export const engraveText = (text: string, x: number, y: number, room: number, height: number, color: string) => {
  let width = -GAP;
  const letters = [...text.toUpperCase()].map((letter) => {
    const [letterWidth, line] = LETTERS[letter] ?? SPACE;
    const drawn = `<path transform="translate(${(width + GAP).toFixed(2)} 0)" d="${line}"/>`;
    width += GAP + letterWidth;
    return drawn;
  });
  const scale = Math.min(room / width, height / 6);
  const top = y + (height - scale * 6) / 2;
  return `<g transform="translate(${x - (width * scale) / 2} ${top}) scale(${scale})" fill="none" stroke="${color}" stroke-width=".85" stroke-linecap="round" stroke-linejoin="round">${letters.join('')}</g>`;
};
