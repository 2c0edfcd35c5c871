import type { Text } from 'react-native';
import type { TextLines } from './types';

/** A line ends where the next character stands lower. */
const linesOf = (words: Node) => {
  const text = words.textContent ?? '';
  const range = document.createRange();
  const lines: string[] = [];
  let start = 0;
  let bottom = Number.POSITIVE_INFINITY;
  for (let index = 0; index < text.length; index++) {
    range.setStart(words, index);
    range.setEnd(words, index + 1);
    const place = range.getClientRects()[0];
    if (!place?.height) continue;
    if (place.top >= bottom) {
      lines.push(text.slice(start, index));
      start = index;
    }
    bottom = place.top + place.height / 2;
  }
  return [...lines, text.slice(start)];
};

/** `react-native-web` never calls `onTextLayout`. */
export const textLines = (onLines: (lines: string[]) => void): TextLines => ({
  ref: (text: Text | null) => {
    if (!(text instanceof HTMLElement)) return;
    let isShown = true;
    // Measuring the text makes the browser load missing fonts.
    text.getBoundingClientRect();
    document.fonts.ready.then(() => {
      const words = text.firstChild;
      if (isShown && words && text.clientWidth > 0) onLines(linesOf(words));
    });
    return () => {
      isShown = false;
    };
  },
});
