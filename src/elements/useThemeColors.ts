import { ThemeContext } from '@react-navigation/native';
import { use } from 'react';
import type { ThemeColors } from './theme';

/** The palette of the screen; nothing outside the navigation container. */
export const useThemeColors = () => use(ThemeContext)?.colors as ThemeColors | undefined;
