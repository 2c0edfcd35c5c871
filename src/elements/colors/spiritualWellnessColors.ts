/** Tarot and its call to action. */
export const spiritualWellnessColors = {
  spiritualWellnessTarotGradientStart: '#905DFF',
  spiritualWellnessTarotGradientEnd: '#B18DFF',
  spiritualWellnessCtaGradientStart: '#51C7FE',
  spiritualWellnessCtaGradientEnd: '#338BFF',
};
