export const iconColors = {
  iconBrand: '#338BFF',
  iconPrimary: '#16191A',
  iconSecondary: '#879399',
  iconError: '#E8463A',
  iconLight: '#ffffff',
  iconTransparent: 'transparent',
  iconWeak: '#43494C',
  iconInactive: '#BCC7CC',
  iconScore: '#FFD312',
  iconWarning: '#FF5D12',
};
