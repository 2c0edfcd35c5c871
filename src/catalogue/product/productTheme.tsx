import { createContext, type ReactNode, use } from 'react';
import { LightTheme } from '@/elements/theme';

const { fillNavy, fillLight, fillCerulean, fillSecondary, glassGray, gradientPrimaryEnd } = LightTheme.colors;

const pale = [glassGray, gradientPrimaryEnd] as const;

/** Surgeries are light on navy, everything else dark on white. */
const themeOf = (isSurgery: boolean) =>
  ({
    backgroundColor: isSurgery ? fillNavy : fillLight,
    textPrimaryVariant: isSurgery ? 'light' : 'primary',
    textSecondaryVariant: isSurgery ? 'quinary' : 'secondary',
    textRatingVariant: isSurgery ? 'rating' : 'primary',
    textBrandVariant: isSurgery ? 'lightblue' : 'brand',
    scoreVariant: isSurgery ? 'light' : 'emphasis',
    iconVariant: isSurgery ? 'weak' : 'brand',
    brandCardGradient: isSurgery ? ([fillCerulean, fillNavy] as const) : pale,
    brandCardGradientAngle: isSurgery ? -90 : 180,
    relatedContentCardGradient: isSurgery ? ([fillNavy, fillCerulean] as const) : pale,
    locationNearestBackground: isSurgery ? '#194680' : fillSecondary,
  }) as const;

const light = themeOf(false);
const surgery = themeOf(true);

const ProductTheme = createContext(light);

type Props = { isSurgery: boolean; children: ReactNode };

/** The colours of a package's page. */
export const ThemeProvider = ({ isSurgery, children }: Props) => (
  <ProductTheme value={isSurgery ? surgery : light}>{children}</ProductTheme>
);

export const useProductThemeVariant = () => use(ProductTheme);
