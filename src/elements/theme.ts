import { DarkTheme } from '@react-navigation/native';
import { airQualityColors } from './colors/airQualityColors';
import { borderColors } from './colors/borderColors';
import { faceSkinScannerColors } from './colors/faceSkinScannerColors';
import { fillColors } from './colors/fillColors';
import { glassColors } from './colors/glassColors';
import { gradientColors } from './colors/gradientColors';
import { iconColors } from './colors/iconColors';
import { periodTrackerColors } from './colors/periodTrackerColors';
import { shadowColors } from './colors/shadowColors';
import { spiritualWellnessColors } from './colors/spiritualWellnessColors';
import { textColors } from './colors/textColors';

/** The app's palette, by token. Not every token has a use yet. */
export const ThemeColors = {
  ...DarkTheme.colors,
  background: '#F5F8FA',
  ...textColors,
  ...fillColors,
  ...borderColors,
  ...iconColors,
  ...glassColors,
  ...shadowColors,
  ...gradientColors,
  ...airQualityColors,
  ...spiritualWellnessColors,
  ...periodTrackerColors,
  ...faceSkinScannerColors,
};

export type ThemeColors = typeof ThemeColors;

export type ColorToken = keyof ThemeColors;

/**
 * The app's one theme, which the navigation container hands to every screen. What it takes from React Navigation's dark theme is
 * only visible in that library's own headers and tab bar, which the app doesn't draw.
 */
export const LightTheme = { ...DarkTheme, colors: ThemeColors };

/** The palette, for use in styles. */
export const { colors } = LightTheme;
