/** An entry's comments while they are edited. */
export type EditedComments = { text: string; canSave: boolean };

/**
 * Applies a text that the user has typed or dictated, and confirmed. They can save it even if they haven't changed it, but not if
 * they have changed it back to the stored text.
 */
export const applyText = ({ text }: EditedComments, next: string, stored: string): EditedComments => ({
  text: next,
  canSave: next === text || next !== stored,
});
