import type { TextLines } from './types';

/** How a text is broken into lines, those that `numberOfLines` hides included. */
export const textLines = (tell: (lines: string[]) => void): TextLines => ({
  onTextLayout: ({ nativeEvent }) => tell(nativeEvent.lines.map(({ text }) => text)),
});
