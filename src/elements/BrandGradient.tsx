import type { ComponentProps } from 'react';
import { LinearGradient } from './LinearGradient';
import { LightTheme } from './theme';

const { gradientBrandStart, gradientBrandEnd } = LightTheme.colors;

/** The brand's colours, from the right to the left. */
export const BrandGradient = (props: Omit<ComponentProps<typeof LinearGradient>, 'colors'>) => (
  <LinearGradient colors={[gradientBrandStart, gradientBrandEnd]} locations={[0.0757, 1]} angle={-90} {...props} />
);
