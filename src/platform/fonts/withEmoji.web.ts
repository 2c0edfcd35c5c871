/** Adds the emoji font as a fallback. */
export const withEmoji = (family: string) => `${family}, Emoji`;
