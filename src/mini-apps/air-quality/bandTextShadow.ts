/** Keeps white text readable on the yellow of the moderate band. */
export const bandTextShadow = { textShadowColor: 'rgba(70, 45, 0, 0.55)', textShadowRadius: 3 } as const;
