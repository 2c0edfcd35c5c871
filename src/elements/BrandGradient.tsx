import type { ComponentProps } from 'react';
import { LinearGradient } from './LinearGradient';
import { colors } from './theme';

/** The brand's colours, from the right to the left. */
export const BrandGradient = (props: Omit<ComponentProps<typeof LinearGradient>, 'colors'>) => (
  <LinearGradient
    colors={[colors.gradientBrandStart, colors.gradientBrandEnd]}
    locations={[0.0757, 1]}
    angle={-90}
    {...props}
  />
);
