import type { TextLines } from './types';

/** Reports the lines of a text. What `numberOfLines` hides belongs to the last visible one. */
export const textLines = (tell: (lines: string[]) => void): TextLines => ({
  onTextLayout: ({ nativeEvent }) => tell(nativeEvent.lines.map(({ text }) => text)),
});
