/** Tarot and its call to action. */
export const spiritualWellnessColors = {
  spiritualWellnessTarotGradientStart: '#905DFF',
  spiritualWellnessTarotGradientEnd: '#B18DFF',
};
