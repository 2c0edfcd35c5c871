/** What an entry says, and whether there is something to save. */
export type EditedComments = { text: string; isChanged: boolean };

/**
 * A text was typed or dictated, and confirmed. One that was confirmed as it stood can be saved all the same; one that is
 * again what the entry holds can't.
 */
export const applyText = ({ text }: EditedComments, next: string, stored: string): EditedComments => ({
  text: next,
  isChanged: next === text || next !== stored,
});
