/** The letters come from the family, emoji from a font of their own. */
export const withEmoji = (family: string) => `${family}, Emoji`;
