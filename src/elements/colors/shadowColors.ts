export const shadowColors = {
  shadowBrand: '#338BFF',
  shadowWarning: '#FF5D12',
  shadowDanger: '#DC2626',
  shadowHeavy: '#272829',
  shadowCash: '#8051FF',
  shadowDefault: '#000000',
};
