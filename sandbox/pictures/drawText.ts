import { readFileSync } from 'node:fs';

const FONT = 'node_modules/@expo-google-fonts/noto-sans-thai/600SemiBold/NotoSansThai_600SemiBold.ttf';

let style: string | undefined;

/** An SVG picture can't use the page's fonts, so it contains its own, with Thai and Latin letters. */
export const letteringStyle = () => {
  style ??= `<style>@font-face{font-family:T;src:url(data:font/ttf;base64,${readFileSync(FONT).toString('base64')})}text{font-family:T,sans-serif}</style>`;
  return style;
};

/** Thai vowels and tone marks above or below a letter don't add to the width. */
const widthOf = (text: string) => text.replace(/[\u0E31\u0E34-\u0E3A\u0E47-\u0E4E]/g, '').length * 0.56;

const wordsOf = (text: string) =>
  [...new Intl.Segmenter('th', { granularity: 'word' }).segment(text)].map(({ segment }) => segment);

const escaped = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

const wrap = (text: string, room: number) => {
  const lines = [''];
  for (const word of wordsOf(text)) {
    const line = lines.at(-1) ?? '';
    if (line && widthOf(line + word) > room) lines.push(word.trimStart());
    else lines[lines.length - 1] = line + word;
  }
  return lines;
};

type Place = { x: number; y: number; size: number; width: number; anchor?: 'start' | 'middle' };

/** Draws lines of text, the first with its baseline at `y`. `next` is the baseline for further text. */
export const drawText = (text: string, { x, y, size, width, anchor = 'start' }: Place) => {
  const lines = wrap(text, width / size);
  const drawn = lines.map(
    (line, index) =>
      `<text x="${x}" y="${y + index * size * 1.28}" font-size="${size}" fill="#ffffff" text-anchor="${anchor}">${escaped(line.trimEnd())}</text>`,
  );
  return { drawing: drawn.join(''), next: y + lines.length * size * 1.28 };
};
