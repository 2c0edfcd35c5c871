/** Android draws emoji in any font. */
export const withEmoji = (family: string) => family;
