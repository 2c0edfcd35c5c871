import { createContext, type ReactNode, use } from 'react';
import { LightTheme } from '@/elements/theme';
import type { IconVariant, TextVariant } from '@/elements/variantColor';

const {
  fillNavy,
  fillLight,
  fillCerulean,
  fillSecondary,
  textLight,
  textQuinary,
  textLightblue,
  textPrimary,
  textSecondary,
  textBrand,
  glassGray,
  gradientPrimaryEnd,
} = LightTheme.colors;

type ProductThemeVariant = {
  backgroundColor: string;
  textPrimaryVariant: TextVariant;
  textSecondaryVariant: TextVariant;
  textRatingVariant: TextVariant;
  textBrandVariant: TextVariant;
  textPrimaryColor: string;
  textSecondaryColor: string;
  textBrandColor: string;
  scoreVariant: TextVariant;
  iconVariant: IconVariant;
  brandCardGradientStart: string;
  brandCardGradientEnd: string;
  brandCardGradientAngle: number;
  relatedContentCardGradientStart: string;
  relatedContentCardGradientEnd: string;
  locationNearestBackground: string;
};

const light: ProductThemeVariant = {
  backgroundColor: fillLight,
  textPrimaryVariant: 'primary',
  textSecondaryVariant: 'secondary',
  textRatingVariant: 'primary',
  textBrandVariant: 'brand',
  textPrimaryColor: textPrimary,
  textSecondaryColor: textSecondary,
  textBrandColor: textBrand,
  scoreVariant: 'emphasis',
  iconVariant: 'brand',
  brandCardGradientStart: glassGray,
  brandCardGradientEnd: gradientPrimaryEnd,
  brandCardGradientAngle: 180,
  relatedContentCardGradientStart: glassGray,
  relatedContentCardGradientEnd: gradientPrimaryEnd,
  locationNearestBackground: fillSecondary,
};

const surgery: ProductThemeVariant = {
  backgroundColor: fillNavy,
  textPrimaryVariant: 'light',
  textSecondaryVariant: 'quinary',
  textRatingVariant: 'rating',
  textBrandVariant: 'lightblue',
  textPrimaryColor: textLight,
  textSecondaryColor: textQuinary,
  textBrandColor: textLightblue,
  scoreVariant: 'light',
  iconVariant: 'weak',
  brandCardGradientStart: fillCerulean,
  brandCardGradientEnd: fillNavy,
  brandCardGradientAngle: -90,
  relatedContentCardGradientStart: fillNavy,
  relatedContentCardGradientEnd: fillCerulean,
  locationNearestBackground: '#194680',
};

const ProductTheme = createContext(light);

type Props = { visualType?: string; children: ReactNode };

/** The colours of a package's page: surgeries are light on navy, everything else dark on white. */
export const ThemeProvider = ({ visualType, children }: Props) => (
  <ProductTheme value={visualType === 'QX care' ? surgery : light}>{children}</ProductTheme>
);

export const useProductThemeVariant = () => use(ProductTheme);
