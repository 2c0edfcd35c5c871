export const spiritualWellnessColors = {
  spiritualWellnessTarotGradientStart: '#905DFF',
  spiritualWellnessTarotGradientEnd: '#B18DFF',
};
