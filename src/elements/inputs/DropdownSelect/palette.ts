/** Default colours of the select. */
export const palette = {
  primary: 'green',
  red: '#FA4169',
  black: '#000000',
  white: '#FFFFFF',
  dark: '#11142D',
  gray: '#808191',
  lightGray: '#F7F7F7',
};
