import type { TextLines } from './types';

/** How a text is broken into lines. What `numberOfLines` hides counts to the last one drawn. */
export const textLines = (tell: (lines: string[]) => void): TextLines => ({
  onTextLayout: ({ nativeEvent }) => tell(nativeEvent.lines.map(({ text }) => text)),
});
