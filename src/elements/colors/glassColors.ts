/** Translucent colours for overlays. */
export const glassColors = {
  glassDark: 'rgba(22, 25, 26, 0.6)',
  glassDarkStrong: 'rgba(22, 25, 26, 0.7)',
  glassBrandLight: 'rgba(51, 139, 255, 0.16)',
  glassLight: 'rgba(255, 255, 255, 0.4)',
  glassGray: 'rgba(245, 248, 250, 0.6)',
};
