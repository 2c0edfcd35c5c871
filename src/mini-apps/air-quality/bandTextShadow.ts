/** White numbers stand out from the yellow of moderate air as well. */
export const bandTextShadow = { textShadowColor: 'rgba(70, 45, 0, 0.55)', textShadowRadius: 3 } as const;
