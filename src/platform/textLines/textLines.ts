import type { TextLines } from './types';

/** Reports the lines of a text. What `numberOfLines` hides belongs to the last visible one. */
export const textLines = (onLines: (lines: string[]) => void): TextLines => ({
  onTextLayout: ({ nativeEvent }) => onLines(nativeEvent.lines.map(({ text }) => text)),
});
