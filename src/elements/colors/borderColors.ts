export const borderColors = {
  borderBrand: '#338BFF',
  borderDefault: '#D8E2E6',
  borderError: '#E8463A',
  borderLight: '#DDD',
  borderDark: '#000000',
  borderPrimary: '#16191A',
  borderSpiritualWellness: '#F8F9FA',
};
